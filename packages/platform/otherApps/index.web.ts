/** Nobody can tell whether an app would answer. */
export const canOpenOtherApps: boolean = false;

/** What a browser would run or show as a part of this page, with all that the page knows of the customer. */
const OWN_SCHEMES = ['javascript:', 'vbscript:', 'data:', 'blob:', 'filesystem:', 'about:', 'file:'];

/** The browser's own reading: it overlooks blanks and line breaks within a scheme. */
function schemeOf(address: string): string | undefined {
  // `URL.canParse` is missing on older iPhones.
  try {
    return new URL(address).protocol;
  } catch {
    return undefined;
  }
}

/** The page itself stays: a new tab would stand empty where no app answers. */
export async function openOtherApp(address: string): Promise<boolean> {
  const scheme = schemeOf(address);
  if (scheme === undefined || OWN_SCHEMES.includes(scheme)) return false;
  window.location.href = address;
  return true;
}
