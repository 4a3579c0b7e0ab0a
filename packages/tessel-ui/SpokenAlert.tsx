import { useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Draws nothing, and has screen readers say the text of an alert: on phones its role alone doesn't. */
export function SpokenAlert({ text }: { text: string }) {
  // A live price in it would have it said again and again.
  const words = text.replace(/\d[\d.,]*/g, '');
  const say = useEffectEvent(() => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }));
  useEffect(() => {
    if (words) say();
  }, [words]);
  return null;
}
