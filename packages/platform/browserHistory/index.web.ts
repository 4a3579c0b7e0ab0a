export const hasBrowserHistory = true;
export { stayOnBack } from './steps';
