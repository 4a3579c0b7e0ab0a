/** Nobody can tell whether an app would answer. */
export const canOpenOtherApps: boolean = false;

/** What a browser would run or show as a part of this page, with all that the page knows of the customer. */
const OWN_SCHEMES = ['javascript:', 'vbscript:', 'data:', 'blob:', 'filesystem:', 'about:', 'file:'];

/** The page itself stays: a new tab would stand empty where no app answers. */
export async function openOtherApp(address: string): Promise<boolean> {
  // The browser's own reading: it overlooks blanks and line breaks within a scheme.
  if (!URL.canParse(address) || OWN_SCHEMES.includes(new URL(address).protocol)) return false;
  window.location.href = address;
  return true;
}
