import type { chatKit as onPhones } from './chatKit';

/**
 * The service gives browsers a script that would run among the customer's keys, so the app shows a page in a frame
 * instead, if it is told of one.
 */
export const chatKit: typeof onPhones = {
  hasOwnWindow: false,
  // Behind the "#" it stays in the page: no server writes names and phone numbers into its log.
  open: async ({ endpoint, ...start }) => endpoint && `${endpoint}#${encodeURIComponent(JSON.stringify(start))}`,
  close() {},
  forgetDevice: async () => undefined,
};
