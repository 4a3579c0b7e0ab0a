export { isRunningVersionIn } from './isRunningVersionIn';
export { useQueryWidget } from './useQueryWidget';
export { Widget } from './Widget';

/** Names under which the content service keeps the texts that invite guests to sign up. */
export const Nudge = { HOME_SCREEN: 'home_screen_nudge', USP_SCREEN: 'usp_screen_nudge' } as const;
