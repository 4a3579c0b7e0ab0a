/** Whether going back can bring up what has been left for good. On phones it only closes what is open. */
export const hasBrowserHistory: boolean = false;
/** On phones the back key reaches a page by its navigator. */
export const closeOnBack =
  (_close: (isForward: boolean) => void): (() => void) =>
  () => {};
/** On phones a result stands above the home from the start. */
export const stayOnBack =
  (_instead: () => void): (() => void) =>
  () => {};
