import { useEffect } from 'react';

/** A browser tints its bar after the page's colour scheme; form controls and scroll bars follow it too. */
export function SystemBars({ isLight }: { isLight: boolean; hidden?: boolean }) {
  useEffect(() => {
    document.documentElement.style.colorScheme = isLight ? 'light' : 'dark';
  }, [isLight]);
  return null;
}
