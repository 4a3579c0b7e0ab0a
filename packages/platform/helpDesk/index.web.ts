/** Whoever opens a page can read everything in it, so this build carries no key to the help desk's account. */
export const helpDeskKey = undefined;
