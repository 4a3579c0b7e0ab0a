import type { PressableProps } from 'react-native';

export type HitSlop = PressableProps['hitSlop'];

/** Phones widen a touch target by themselves. */
export function HitArea(_props: { slop: HitSlop }) {
  return null;
}
