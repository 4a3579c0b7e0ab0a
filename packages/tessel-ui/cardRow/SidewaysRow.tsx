import { type RefObject, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { useMouseDrag } from './mouseDrag';

type Props = ScrollViewProps & { ref?: RefObject<ScrollViewInstance | null> };

/** A row of things to press that is longer than the screen is wide, and can be drawn by a mouse as by a finger. */
export function SidewaysRow({ ref, ...props }: Props) {
  const own = useRef<ScrollViewInstance>(null);
  const row = ref ?? own;
  useMouseDrag(row);
  return <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} {...props} />;
}
