/*
 * Checks how fills are read page by page, how they are summed by local day, and how the range of
 * days moves on at midnight. A made-up exchange stands behind the paging tests and counts its
 * requests, so nothing goes over the network.
 */
import { act, renderHook } from '@testing-library/react';
import dayjs from 'dayjs';
import { readFills, sumByDay, useLastDays } from './realizedPnL';

/**
 * Has no zone, so it is read as local time, like the day borders in sumByDay.
 */
const day = dayjs('2026-08-05T12:00');

test('each fill counts on its own day, and funding brings no profit', () => {
  const days = [day.subtract(1, 'day'), day];
  const fills = [
    { traded_at: day.endOf('day').valueOf(), realised_pnl: '0.1' },
    { traded_at: day.startOf('day').valueOf(), realised_pnl: '0.2' },
    { traded_at: day.valueOf() },
    { traded_at: day.startOf('day').valueOf() - 1, realised_pnl: '-5' },
    { traded_at: day.subtract(3, 'day').valueOf(), realised_pnl: '100' },
  ];
  expect(sumByDay(fills, days).map(({ label, pnl }) => `${label} ${pnl}`)).toEqual(['04 Aug -5', '05 Aug 0.3']);
});

/** An exchange with so many fills, three of which were made in each moment. */
const exchangeWith = (count: number) => {
  // Newest first: places 0 to 2 share 10000, places 3 to 5 share 9999, and so on.
  const all = Array.from({ length: count }, (_, place) => ({ traded_at: 10_000 - Math.floor(place / 3), place }));
  return jest.fn(async ({ timeEnd, limit }: { timeEnd: number; limit: number }) =>
    all.filter(({ traded_at }) => traded_at <= timeEnd).slice(0, limit),
  );
};

// A full page can't tell that it was the last, so 200 fills need a second request. With 500, the
// first page ends at place 199, and the second starts again at 198, the first of that moment.
test.each([
  [199, 1, 199],
  [200, 2, 200],
  // A page ends between two fills of one moment: none is lost, and none counts twice.
  [500, 3, 500],
])('%d fills are read by %d requests', async (count, requests, read) => {
  const ask = exchangeWith(count);
  const fills = (await readFills(ask, { timeStart: 0, timeEnd: 20_000 })) as unknown as { place: number }[];
  expect(fills.map(({ place }) => place)).toEqual(Array.from({ length: read }, (_, place) => place));
  expect(ask).toHaveBeenCalledTimes(requests);
});

test('who trades all day long asks no more than seven times', async () => {
  const ask = exchangeWith(5000);
  await readFills(ask, { timeStart: 0, timeEnd: 20_000 });
  expect(ask).toHaveBeenCalledTimes(7);
});

test('a wallet that stays open knows the next day', () => {
  // Five seconds before midnight, so that advancing by ten crosses it.
  jest.useFakeTimers({ now: day.endOf('day').valueOf() - 5000 });
  const { result } = renderHook(useLastDays);
  const ends = () => [result.current[0]!, result.current.at(-1)!].map((each) => each.format('D'));
  expect(ends()).toEqual(['30', '5']);
  act(() => jest.advanceTimersByTime(10_000));
  expect(ends()).toEqual(['31', '6']);
  jest.useRealTimers();
});
