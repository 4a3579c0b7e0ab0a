import type * as onPhones from './text';

/** Many browsers on computers have no share menu. Closing it again is no failure. */
export const shareText: typeof onPhones.shareText = async (text) => {
  if (!navigator.share) return false;
  await navigator.share({ text }).catch(() => {});
  return true;
};
