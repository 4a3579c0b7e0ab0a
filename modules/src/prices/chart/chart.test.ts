/*
 * Checks the pure functions behind the price chart: joining prices into candles, writing a price,
 * merging a live candle into the history and naming a shared picture's period. The helpers build
 * candles from a time and an open price, so each expected number can be worked out by hand. Times
 * carry no zone and are read in that of the device, as the grouping does.
 */
import { toChartPoints } from './chartPoints';
import { periodOf } from './MarketDetailShareBottomSheet';
import { type PriceCandle, withLatest } from './prices';

/** At a time of the device, with prices that tell it from the others. */
const candle = (time: string, open: number, close = open + 1): PriceCandle => ({
  block: new Date(time).getTime() / 1000,
  open: String(open),
  high: String(close + 5),
  low: String(open - 5),
  close: String(close),
});

/**
 * Reduces points to plain rows of time, open, high, low and close, leaving out y and marker.
 */
const drawn = (...args: Parameters<typeof toChartPoints>) =>
  toChartPoints(...args).map(({ date, open, high, low, close }) => [new Date(date).getTime(), open, high, low, close]);
const at = (time: string) => new Date(time).getTime();

test('half an hour of prices makes one candle, which bears the time of its first', () => {
  // Opens run from 100 to 103 and each close is one higher. The first three share a half hour:
  // open 100, highest 103 + 5 = 108, lowest 100 - 5 = 95, last close 103.
  const history = ['10:00', '10:15', '10:29', '10:30'].map((time, index) => candle(`2024-01-15T${time}`, 100 + index));
  // Given in reverse, to prove that the points are sorted before they are joined; otherwise open
  // and close would change places.
  expect(drawn(history.toReversed(), 'day', true)).toEqual([
    [at('2024-01-15T10:00'), 100, 108, 95, 103],
    [at('2024-01-15T10:30'), 103, 109, 98, 104],
  ]);
  // A line keeps each price, so nothing is joined.
  expect(drawn(history, 'day', false)).toHaveLength(4);
});

test.each([
  ['week', ['2024-01-15T02:59', '2024-01-15T03:00', '2024-01-15T05:59'], 2],
  ['month', ['2024-01-15T00:00', '2024-01-15T23:59', '2024-01-16T00:00'], 2],
  // A Saturday, and the Sunday and Saturday of the next week.
  ['year', ['2024-01-13T12:00', '2024-01-14T00:00', '2024-01-20T23:00'], 2],
  ['all', ['2024-01-01T00:00', '2024-01-31T23:00', '2024-02-01T00:00'], 2],
] as const)('candles of the period "%s" begin in the time of the device', (interval, times, count) => {
  // In the week, 02:59 falls in the span from 00:00, while 03:00 and 05:59 share the one from
  // 03:00.
  expect(
    drawn(
      times.map((time) => candle(time, 100)),
      interval,
      true,
    ),
  ).toHaveLength(count);
});

test('a price that is no number leaves a gap, not a broken line', () => {
  const history = [candle('2024-01-15T10:00', 100), { ...candle('2024-01-15T10:15', 101), close: 'n/a' }];
  // Number('n/a') is NaN, which makes the sum of the four prices NaN, and the point is dropped.
  expect(drawn(history, 'day', false)).toHaveLength(1);
});

test('cheap coins keep their decimals in the text of a point', () => {
  // The marker is written from the text of the close, not from the number used for drawing.
  const [point] = toChartPoints([{ ...candle('2024-01-15T10:00', 1), close: '1234.00000012' }], 'day', false);
  expect(point!.marker).toBe('Rp 1.234,00000012');
});

test('the live candle renews the last one, follows it, or comes too late', () => {
  const [first, second, third] = [1, 2, 3].map((minute) => candle(`2024-01-15T10:0${minute}`, minute));
  // The same block as the second candle with another close, so it must replace that candle and not
  // be added.
  const renewed = { ...second!, close: '9' };
  expect(withLatest([first!, second!], renewed)).toEqual([first, renewed]);
  expect(withLatest([first!, second!], third!)).toEqual([first, second, third]);
  // Older than the last candle, so it is ignored even though its minute is missing from the list.
  expect(withLatest([first!, third!], second!)).toEqual([first, third]);
  expect(withLatest([], first!)).toEqual([first]);
});

test.each([
  ['day', '2024-01-14', '2024-01-15', 'en', '14 - 15 Jan 2024'],
  ['day', '2024-01-15', '2024-01-15', 'en', '15 Jan 2024'],
  ['week', '2023-12-28', '2024-01-04', 'id', '28 Des 2023 - 4 Jan 2024'],
  ['week', '2024-01-08', '2024-01-15', 'en', '8 Jan - 15 Jan 2024'],
  ['year', '2023-01-10', '2024-01-10', 'en', 'Jan 2023 - Jan 2024'],
  ['all', '2020-01-10', '2024-01-10', 'en', undefined],
] as const)(
  'a shared picture of the period "%s" from %s to %s tells its time',
  (interval, from, to, language, text) => {
    // The hours differ on purpose: two times on one day must still count as one day.
    const [startDate, endDate] = [new Date(`${from}T09:00`), new Date(`${to}T15:00`)];
    expect(periodOf({ interval, startDate, endDate }, language)).toBe(text);
  },
);
