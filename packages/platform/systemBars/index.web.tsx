import { useEffect } from 'react';
import type { ViewStyle } from 'react-native';

/** As on phones, the last one that appeared decides, and the one before it once that has gone. */
const shown: { isLight: boolean }[] = [];

let next = 0;

/** It costs the browser a look at the whole page: that waits until the new screen is painted. */
function follow() {
  cancelAnimationFrame(next);
  next = requestAnimationFrame(() =>
    setTimeout(() => {
      const last = shown.at(-1);
      if (last) document.documentElement.style.colorScheme = last.isLight ? 'light' : 'dark';
    }),
  );
}

/** A browser tints its bar after the page's colour scheme. */
export function SystemBars({ isLight }: { isLight: boolean; hidden?: boolean }) {
  useEffect(() => {
    const own = { isLight };
    shown.push(own);
    follow();
    return () => {
      shown.splice(shown.indexOf(own), 1);
      follow();
    };
  }, [isLight]);
  return null;
}

/**
 * Form controls and scroll bars keep to the theme. If they followed the bars, the browser would style and lay out all that is
 * open anew for each screen with a dark top.
 */
export const besideBars = ({ isLight }: { isLight: boolean }) =>
  ({ colorScheme: isLight ? 'light' : 'dark' }) as ViewStyle;
