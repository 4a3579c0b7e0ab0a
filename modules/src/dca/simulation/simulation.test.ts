/*
 * Pins down three pure helpers of the recurring buy simulation with fixed dates and round numbers.
 * The first test passes hand-made purchases and a price through toSimulation, the second checks
 * where lastYears starts and ends, and the third feeds address parameters to readSimulation. The
 * timestamps are in whole seconds.
 */
import { readSimulation } from './detail/readSimulation';
import { toSimulation } from './figures';
import { getEpochFromDate, lastYears } from './period';

const noon = getEpochFromDate(new Date(2026, 7, 5, 12));
/**
 * One purchase spends 0.0001 × 1000000000 = 100000, the same amount that the tests hand to
 * toSimulation.
 */
const purchase = (timestamp: number, accumulatedAmount: string) => ({
  timestamp,
  assetPrice: '1000000000',
  amountPurchased: '0.0001',
  accumulatedAmount,
});
const summary = { totalAssetPurchased: '0.0002', totalFiatInvested: '200000' };
const WEEK = 7 * 86_400;

test('a simulation ends today: with a purchase of today, or a point that buys nothing', () => {
  const purchases = [purchase(noon - WEEK, '0.0001'), purchase(noon, '0.0002')];
  // The price is a minute younger than the last purchase, so no point is added. The value is
  // 0.0002 × 1500000000.9 = 300000.00018, expected without its fraction.
  const ofToday = toSimulation({ purchases, summary }, { close: '1500000000.9', block: noon + 60 }, '100000');
  expect(ofToday.purchases.map(({ accumulatedFiat }) => accumulatedFiat)).toEqual(['100000', '200000']);
  expect(ofToday.summary.finalAssetValue).toBe('300000');

  const later = toSimulation({ purchases, summary }, { close: '1500000000', block: noon + WEEK }, '100000');
  expect(later.purchases).toHaveLength(3);
  expect(later.purchases.at(-1)).toMatchObject({
    timestamp: noon + WEEK,
    amountPurchased: '0',
    accumulatedAmount: '0.0002',
    accumulatedFiat: '200000',
  });
});

test.each([
  [0.5, new Date(2026, 1, 28)],
  [1, new Date(2025, 7, 31)],
  [7 / 12, new Date(2026, 0, 31)],
])('%s years before the end of August', (years, start) => {
  // Months count from 0, so 7 is August. Going back six months from the 31st lands on 28 February,
  // as that month has no 31st. The clock stands at 15:00 to show that the end is cut to midnight.
  jest.useFakeTimers({ now: new Date(2026, 7, 31, 15) });
  expect(lastYears(years)).toEqual({
    startTimestamp: getEpochFromDate(start),
    endTimestamp: getEpochFromDate(new Date(2026, 7, 31)),
  });
  jest.useRealTimers();
});

test('an address that holds texts, or too little, is read as what it is', () => {
  const whole = { amount: '250000', currencyGroup: 'BTC', interval: 'week', year: '0.5' };
  expect(readSimulation({ ...whole, startTimestamp: '1', endTimestamp: '2' })).toMatchObject({
    startTimestamp: 1,
    year: 0.5,
  });
  // No timestamps at all, a start after the end, and a start that is no number: each gives
  // undefined.
  for (const odd of [{}, { startTimestamp: '2', endTimestamp: '1' }, { startTimestamp: 'x', endTimestamp: '1' }]) {
    expect(readSimulation({ ...whole, ...odd })).toBeUndefined();
  }
});
