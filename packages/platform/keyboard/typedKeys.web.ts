import { useEffect, useEffectEvent } from 'react';
import type * as onPhones from './typedKeys';

export const useTypedKeys: typeof onPhones.useTypedKeys = (pad, onKey) => {
  const hear = useEffectEvent((event: KeyboardEvent) => {
    const keypad = pad.current as unknown as HTMLElement | null;
    const focused = document.activeElement;
    const layer = focused?.closest('[aria-modal="true"]');
    const isForOthers = focused?.matches('input, textarea') || (layer && !layer.contains(keypad));
    const isShortcut = event.ctrlKey || event.metaKey || event.altKey;
    if (isForOthers || isShortcut || keypad?.checkVisibility?.() === false) return;
    onKey(event.key);
  });
  useEffect(() => {
    const listener = (event: KeyboardEvent) => hear(event);
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, []);
};
