/*
 * Checks with fake timers how `useSelectedPoint` thins out a burst of points and then clears.
 */
import { act, renderHook } from '@testing-library/react';
import { useSelectedPoint } from './useSelectedPoint';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a finger’s last point always arrives, and none stays once the finger has gone', () => {
  let drawings = 0;
  const { result } = renderHook(() => {
    drawings += 1;
    return useSelectedPoint(100);
  });
  const { onDrag, onDragEnd } = result.current.handlers;
  onDrag(0);
  pass(20);
  expect(result.current.index).toBe(0);
  for (let index = 1; index <= 40; index += 1) onDrag(index);
  onDragEnd();
  // The clock goes from 20 to 120: the pause ends at 100 and lets 40 through, while the clearing
  // is due at 20 + 110 = 130.
  pass(100);
  expect([result.current.index, drawings]).toEqual([40, 3]);
  pass(30);
  expect(result.current.index).toBeUndefined();
  expect(result.current.handlers.onDrag).toBe(onDrag);
});
