/*
 * Checks which price and which change are shown, with and without a touched point, on points made
 * by toPoints itself.
 */
import { changeShown, priceShown, toPoints } from './points';

/**
 * The second point gives (80 - 100) / 100 = -20 percent. JavaScript would write the last price as
 * 0.00000125 turned to 1.25e-6, so the test shows that the text is kept as it came.
 */
const points = toPoints([
  { date: 1, price: '100' },
  { date: 2, price: '80' },
  { date: 3, price: '0.00000125' },
]);
/**
 * Starts at 0, by which no change can be divided.
 */
const fromNothing = toPoints([
  { date: 1, price: '0' },
  { date: 2, price: '5' },
]);

test.each([
  ['its own', '120', points, undefined, '120'],
  ['that of the last point, where its own is 0', '0', points, undefined, '0.00000125'],
  ['0, where nobody has paid for it', '0', [], undefined, '0'],
  ['nothing, where nobody trades it', undefined, points, undefined, undefined],
  ['that under the finger, where nobody trades it any more', undefined, points, points[1], '80'],
])('the price of a token is %s', (_which, price, of, touched, shown) => {
  expect(priceShown(price, of, touched)).toBe(shown);
});

test.each([
  ['of the whole time', '-12.5', points, undefined, { isUp: false, percentageDiff: '12.5' }],
  ['until the point under the finger', '-12.5', points, points[1], { isUp: false, percentageDiff: '20' }],
  ['where it begins', '3', points, points[0], { isUp: true, percentageDiff: '0' }],
  ['from nothing', '3', fromNothing, fromNothing[1], undefined],
  ['that nobody knows', undefined, [], undefined, undefined],
])('the change %s', (_which, change, of, touched, shown) => {
  expect(changeShown(change, of, touched)).toEqual(shown);
});
