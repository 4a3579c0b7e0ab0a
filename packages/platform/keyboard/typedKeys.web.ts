import { useEffectEvent, useLayoutEffect } from 'react';
import type * as onPhones from './typedKeys';

export const useTypedKeys: typeof onPhones.useTypedKeys = (pad, onKey) => {
  const hear = useEffectEvent((event: KeyboardEvent) => {
    const keypad = pad.current as unknown as HTMLElement | null;
    const focused = document.activeElement;
    const layer = focused?.closest('[aria-modal="true"]');
    // A layer on its way out still has the focus for a moment, and no use for keys.
    const isLayerOpen = layer && !focused?.closest('[inert]');
    const isForOthers = focused?.matches('input, textarea') || (isLayerOpen && !layer.contains(keypad));
    const isShortcut = event.ctrlKey || event.metaKey || event.altKey;
    if (isForOthers || isShortcut || keypad?.checkVisibility?.() === false) return;
    onKey(event.key);
  });
  // Whoever sees the pad may type at once: an ordinary effect can come after their first keys.
  useLayoutEffect(() => {
    const listener = (event: KeyboardEvent) => hear(event);
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, []);
};
