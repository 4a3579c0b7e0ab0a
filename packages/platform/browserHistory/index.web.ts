export const hasBrowserHistory = true;
