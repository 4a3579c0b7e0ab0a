/** Nobody can tell whether an app would answer. */
export const canOpenOtherApps: boolean = false;

/** The page itself stays: a new tab would stand empty where no app answers. */
export async function openOtherApp(address: string): Promise<boolean> {
  window.location.href = address;
  return true;
}
