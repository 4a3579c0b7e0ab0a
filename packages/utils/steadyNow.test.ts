/*
 * Moves the date apart from the running timers, to check the steady clock and the gathering that
 * relies on it.
 */
import { gather } from './gather';
import { steadyNow } from './steadyNow';

const HOUR_MS = 3_600_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('time never goes back with the date, and a phone that has slept is as much older', () => {
  const start = steadyNow();
  jest.setSystemTime(Date.now() - 2 * HOUR_MS);
  jest.advanceTimersByTime(5000);
  expect(steadyNow() - start).toBe(5000);
  // The date is still an hour behind its start, yet this jump counts in full.
  jest.setSystemTime(Date.now() + HOUR_MS);
  expect(steadyNow() - start).toBe(HOUR_MS + 5000);
});

test('what is gathered is handed over as soon as ever after the date was set back', () => {
  const told = jest.fn();
  const prices = gather(100, told);
  for (const price of [1, 2]) {
    prices.add(price);
    jest.advanceTimersByTime(100);
    expect(told).toHaveBeenLastCalledWith([price]);
    // Measured by the date, the next price would wait an hour longer.
    jest.setSystemTime(Date.now() - HOUR_MS);
  }
});
