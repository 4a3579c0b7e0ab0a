import { useEffect } from 'react';

/** As on phones, the last one that appeared decides, and the one before it once that has gone. */
const shown: { isLight: boolean }[] = [];

let next = 0;

/** The browser styles the whole page anew for it: that waits until the new screen is painted. */
function follow() {
  cancelAnimationFrame(next);
  next = requestAnimationFrame(() =>
    setTimeout(() => {
      const last = shown.at(-1);
      if (last) document.documentElement.style.colorScheme = last.isLight ? 'light' : 'dark';
    }),
  );
}

/** A browser tints its bar after the page's colour scheme; form controls and scroll bars follow it too. */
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
