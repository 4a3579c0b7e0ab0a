import { useEffect, useLayoutEffect, useRef } from 'react';
import { ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { StoryFilm } from './getJSONWithDuration';

/** How long a page stays that has no film. */
const WITHOUT_FILM_MS = 10_000;

/**
 * A number that goes from `page` to the next one while the page is shown, and starts again when the page's own film
 * arrives. It measures time, so it runs for customers too who want nothing to move.
 */
export function useStoryProgress(page: number, film: StoryFilm | undefined, onPageOver: () => void) {
  const progress = useSharedValue(page);
  const latest = useRef(onPageOver);
  useEffect(() => {
    latest.current = onPageOver;
  });
  useLayoutEffect(() => {
    const leave = () => latest.current();
    const duration = film?.duration ?? WITHOUT_FILM_MS;
    progress.value = page;
    progress.value = withTiming(page + 1, { duration, reduceMotion: ReduceMotion.Never }, (isOver) => {
      'worklet';
      if (isOver) scheduleOnRN(leave);
    });
  }, [page, film, progress]);
  return progress;
}
