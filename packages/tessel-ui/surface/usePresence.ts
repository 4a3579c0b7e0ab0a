import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** Keeps something on screen until it has moved out, and tells when it has really gone. */
export function usePresence(isVisible: boolean, exitMs: number, onGone?: () => void): boolean {
  const [isPresent, setPresent] = useState(isVisible);
  if (isVisible && !isPresent) setPresent(true);

  // A timer and not the end of the animation: that one never comes while the app is in the background.
  useEffect(() => {
    if (isVisible) return;
    const timer = setTimeout(setPresent, exitMs, false);
    return () => clearTimeout(timer);
  }, [isVisible, exitMs]);

  const wasPresent = useRef(false);
  const tellGone = useEffectEvent(() => onGone?.());
  useEffect(() => {
    if (wasPresent.current && !isPresent) tellGone();
    wasPresent.current = isPresent;
  }, [isPresent]);

  return isPresent;
}
