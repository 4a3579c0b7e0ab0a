/** Whether going back can bring up what has been left for good. On phones it only closes what is open. */
export const hasBrowserHistory: boolean = false;
