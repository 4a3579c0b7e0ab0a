/** A tab of its own; rejects when the browser keeps it from opening. */
export async function openBrowserView(address: string): Promise<void> {
  // Any other scheme would run inside this page.
  if (!/^https?:/i.test(address)) throw new Error('Not a web address');
  const tab = window.open(address, '_blank');
  if (!tab) throw new Error('The browser did not open a tab');
  tab.opener = null;
}
