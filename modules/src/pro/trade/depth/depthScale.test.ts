/*
 * Checks the chart's geometry on a small book, from raw orders through to the path.
 */
import { generateDepthChartData, generateOrderBook } from 'modules/pro/core/public';
import { depthScale, placeOf, steppedLine } from './depthScale';

test('both sides share their scale and meet in the middle', () => {
  const book = generateOrderBook(
    [
      [101, 1, 1],
      [104, 2, 1],
    ],
    [
      [100, 2, 1],
      [99, 3, 1],
    ],
  );
  const curves = generateDepthChartData({ ...book, decimalPlaces: 1 });
  const scale = depthScale(curves, 1, 2);
  expect(scale).toEqual({
    left: 97,
    right: 104,
    top: 5,
    prices: ['97', '98,7', '100,5', '102,2', '104'],
    amounts: ['0', '1,25', '2,5', '3,75', '5'],
  });
  // Prices 97 to 104 over a width of 70 make 10 per unit, so 99 lies at 20. An amount of 2 out of
  // 5 lies at 50 × (1 - 0.4) = 30.
  const size = { width: 70, height: 50 };
  expect(steppedLine(curves.bids, scale, size)).toBe('M0.0 0.0H20.0V0.0H30.0V30.0H30.0V50.0');
  expect(steppedLine([], scale, size)).toBe('');
  // A mark price may have left the book.
  expect([90, 100.5, 200].map((price) => placeOf(price, scale))).toEqual([0, 0.5, 1]);
});
