/*
 * Checks with fake timers when `standingLine` calls its news old, using a connection that the test
 * opens by hand.
 */
import { act, renderHook } from '@testing-library/react';
import { standingLine } from './standingLine';

afterEach(() => void jest.useRealTimers());

test('what the line has told last counts as old after ten seconds without it, until it is open again', () => {
  jest.useFakeTimers();
  const opened: (() => void)[] = [];
  const line = standingLine(({ onOpen, onEnd }) => {
    opened.push(onOpen);
    // The first attempt fails at once, and the next one hangs.
    if (opened.length === 1) setTimeout(onEnd);
    return () => {};
  });
  const { result } = renderHook(line.useIsStale);
  const stop = line.use();
  act(() => void jest.advanceTimersByTime(9000));
  expect(result.current).toBe(false);
  // The ten seconds count from the first attempt: the second, which starts within a second,
  // doesn't begin them anew.
  act(() => void jest.advanceTimersByTime(1000));
  expect(result.current).toBe(true);
  act(() => opened.at(-1)!());
  expect(result.current).toBe(false);
  stop();
});
