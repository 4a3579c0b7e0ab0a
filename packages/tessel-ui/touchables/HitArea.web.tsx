import { View } from 'react-native';
import type { HitSlop } from './HitArea';

/** A browser knows no hit slop: a layer without colour around the content takes the touches beside it. */
export function HitArea({ slop }: { slop: HitSlop }) {
  if (!slop) {
    return null;
  }
  const side = (name: 'top' | 'right' | 'bottom' | 'left') => -(typeof slop === 'number' ? slop : (slop[name] ?? 0));
  return (
    <View
      style={{
        position: 'absolute',
        top: side('top'),
        right: side('right'),
        bottom: side('bottom'),
        left: side('left'),
      }}
    />
  );
}
