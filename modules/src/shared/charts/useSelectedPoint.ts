import { useState } from 'react';
import type { ReadingHandlers } from './useReadingFinger';

/** More than the pause: what the finger read last comes before its leaving. */
const CLEARS_AFTER = 10;

/**
 * The place of the point that a finger reads on a chart, for whoever shows what it says: `handlers` go to the chart. It
 * changes at most once in `pauseMs`, and the last change of a burst always arrives.
 */
export function useSelectedPoint(pauseMs: number) {
  const [index, setIndex] = useState<number>();
  // Made once: with new handlers the chart would be drawn again at each point.
  const [handlers] = useState(() => follow(setIndex, pauseMs));
  return { index, handlers };
}

function follow(show: (index: number | undefined) => void, pauseMs: number): Required<ReadingHandlers> {
  let waiting: number | undefined;
  let isPaused = false;
  let end: ReturnType<typeof setTimeout> | undefined;

  const onDrag = (index: number) => {
    if (isPaused) {
      waiting = index;
      return;
    }
    requestAnimationFrame(() => show(index));
    isPaused = true;
    setTimeout(() => {
      isPaused = false;
      const last = waiting;
      waiting = undefined;
      if (last !== undefined) onDrag(last);
    }, pauseMs);
  };
  const onDragEnd = () => {
    clearTimeout(end);
    end = setTimeout(() => requestAnimationFrame(() => show(undefined)), pauseMs + CLEARS_AFTER);
  };
  return { onDrag, onDragEnd };
}
