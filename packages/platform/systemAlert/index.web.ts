/** A browser names the page where phones have a title. */
export const showSystemAlert = (text: string, title = ''): void =>
  window.alert([title, text].filter(Boolean).join('\n'));
