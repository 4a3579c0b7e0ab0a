/**
 * Tells callers that a step back can bring up pages already left.
 */
export const hasBrowserHistory = true;
export { closeOnBack, stayOnBack } from './steps';
