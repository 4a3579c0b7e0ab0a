/*
 * Checks the two hooks on a fake clock: the countdown must follow the system time instead of
 * counting ticks, and the simple question must not cause a render each second.
 */
import { act, renderHook } from '@testing-library/react';
import { useCountdown, useHasPassed } from './useCountdown';

const start = Date.parse('2026-08-17T03:00:00Z');
const inSeconds = (seconds: number) => new Date(start + seconds * 1000).toISOString();

beforeEach(() => jest.useFakeTimers({ now: start }));
afterEach(() => jest.useRealTimers());

const clockOf = ({ formattedHours, formattedMinutes, formattedSeconds }: ReturnType<typeof useCountdown>) =>
  `${formattedHours}:${formattedMinutes}:${formattedSeconds}`;

test('a countdown is right when the phone wakes, and rests at its end', () => {
  const { result } = renderHook(() => useCountdown(inSeconds(3725)));
  expect(clockOf(result.current)).toBe('01:02:05');
  act(() => jest.advanceTimersByTime(1000));
  expect(clockOf(result.current)).toBe('01:02:04');

  // Asleep for an hour: no tick came meanwhile.
  jest.setSystemTime(start + 3_601_000);
  // The clock now stands 3602 seconds after the start, and 3725 - 3602 leaves 123 seconds.
  // Counting ticks would have given 01:02:03.
  act(() => jest.advanceTimersByTime(1000));
  expect(clockOf(result.current)).toBe('00:02:03');

  // Runs well past the target: the shown digits stop at zero while seconds goes negative, which is
  // how callers notice the end.
  act(() => jest.advanceTimersByTime(300_000));
  expect(clockOf(result.current)).toBe('00:00:00');
  expect(result.current.seconds).toBeLessThan(0);
  // No timer may be left behind once the end is reached.
  expect(jest.getTimerCount()).toBe(0);
});

test('who only asks whether a moment has passed is drawn again once', () => {
  let drawn = 0;
  const { result } = renderHook(() => {
    drawn += 1;
    return useHasPassed(inSeconds(60));
  });
  act(() => jest.advanceTimersByTime(59_000));
  // 59 renders would be wasted here if each second drew; the second and last one comes with the
  // change to true.
  expect([result.current, drawn]).toEqual([false, 1]);
  act(() => jest.advanceTimersByTime(10_000));
  expect([result.current, drawn]).toEqual([true, 2]);
});
