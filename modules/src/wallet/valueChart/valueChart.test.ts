/*
 * Checks the limits at which an account's age opens further chart periods, and how a value series
 * is built from raw records and a present total. The hook is rendered with records that never
 * change, so a new series can come only from the total.
 */
import { renderHook } from '@testing-library/react';
import dayjs from 'dayjs';
import { bn } from 'packages/utils/bn';
import { countOfTimeframes } from './queries';
import { useValueSeries } from './useValueSeries';

test.each([
  [89, 4],
  [90, 5],
  [179, 5],
  [180, 6],
  [365, 6],
  [366, undefined],
])('an account of %d days is offered %s periods', (days, count) => {
  // Calendar days count, whatever the hour.
  expect(countOfTimeframes(dayjs().subtract(days, 'day').startOf('day').toISOString())).toBe(count);
  expect(countOfTimeframes(dayjs().subtract(days, 'day').endOf('day').toISOString())).toBe(count);
});

test('who has no first day is offered all', () => {
  // Both inputs make an invalid date, whose age compares false with every limit.
  expect([countOfTimeframes(undefined), countOfTimeframes('soon')]).toEqual([undefined, undefined]);
});

test('a series runs from the oldest value to the present total, and only a new total makes it anew', () => {
  // Out of order on purpose, with one unreadable date and one unreadable amount, which both drop
  // out. The expected "Rp 1.500.000" shows that the .75 is cut off, not rounded up.
  const records = [
    { at: '2026-08-05T07:05:00Z', balance_idr: '1500000.75' },
    { at: '2026-08-04T07:05:00Z', balance_idr: '1000000' },
    { at: 'soon', balance_idr: '1' },
    { at: '2026-08-05T08:05:00Z', balance_idr: 'much' },
  ];
  const { result, rerender } = renderHook(({ total }) => useValueSeries(records, { data: bn(total), isError: false }), {
    initialProps: { total: '2000000' },
  });
  const first = result.current;
  expect(first.map(({ marker }) => marker)).toEqual(['Rp 1.000.000', 'Rp 1.500.000', 'Rp 2.000.000']);

  rerender({ total: '2000000' });
  // Each render makes a new Decimal, so the same array comes back only because the total is
  // compared as text.
  expect(result.current).toBe(first);
  rerender({ total: '2000001' });
  expect(result.current.at(-1)?.value).toBe('2000001');
});

test('who has no past has no series', () => {
  const { result } = renderHook(() => useValueSeries([], { data: bn(5), isError: false }));
  expect(result.current).toEqual([]);
});
