import { useEffect, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export type ReadingHandlers = {
  /** The point under the finger, each once. */
  onDrag?: (index: number) => void;
  onDragEnd?: () => void;
};

/** For the chart's outer view: in browsers, tabs around it would turn with the finger that reads. */
export const keepsFinger = { onStartShouldSetResponder: () => true, onResponderTerminationRequest: () => false };

const HOLD_MS = 300;
const SLOP = 5;
const NOWHERE = -1;

/** Which point a finger at x means, of `count` points; less than 0 for none. It runs beside the finger. */
type IndexAt = (x: number) => number;

/**
 * A finger that moves sideways or lies still reads a chart, and one that moves up or down scrolls the page. The marks that
 * follow it are moved by `moveTo` and shown by `isReading`: nothing is drawn anew meanwhile.
 */
export function useReadingFinger({
  indexAt,
  moveTo,
  onDrag,
  onDragEnd,
}: ReadingHandlers & { indexAt: IndexAt; moveTo: (index: number, x: number, y: number) => void }) {
  const isReading = useSharedValue(false);
  const last = useSharedValue(NOWHERE);
  const handlers = useRef<ReadingHandlers>({});
  useEffect(() => {
    handlers.current = { onDrag, onDragEnd };
  }, [onDrag, onDragEnd]);

  // A chart that gives way under the finger reports no end of it.
  useEffect(
    () => () => {
      if (isReading.value) handlers.current.onDragEnd?.();
    },
    [isReading],
  );

  const report = (index: number) => handlers.current.onDrag?.(index);
  const end = () => handlers.current.onDragEnd?.();

  const read = ({ x, y }: { x: number; y: number }) => {
    'worklet';
    const index = indexAt(x);
    if (index < 0) return;
    isReading.value = true;
    moveTo(index, x, y);
    if (index === last.value) return;
    last.value = index;
    scheduleOnRN(report, index);
  };
  const leave = () => {
    'worklet';
    isReading.value = false;
    last.value = NOWHERE;
    scheduleOnRN(end);
  };

  const reading = () => Gesture.Pan().shouldCancelWhenOutside(false).onStart(read).onUpdate(read).onEnd(leave);
  const gesture = Gesture.Race(
    reading().activeOffsetX([-SLOP, SLOP]).failOffsetY([-SLOP, SLOP]),
    reading().activateAfterLongPress(HOLD_MS),
  );
  return { gesture, isReading: isReading as SharedValue<boolean> };
}
