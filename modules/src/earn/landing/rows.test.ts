/*
 * Checks how locked products are merged into rows and when an asset stops being new.
 */
import type { EarnProductCurrency } from '../api';
import { isNewAsset, lockedRows } from './rows';

/**
 * Holds just the two fields these tests read, hence the cast.
 */
const offer = (asset_name: string, percentage: number) =>
  ({ asset_name, percentage }) as unknown as EarnProductCurrency;

// BTC is in both lists and keeps its place among the 30-day ones; SOL has 90 days only and comes
// last. The input is lower case and the rows are upper case.
test('an asset that can be locked stands in one row, however many periods it has', () => {
  const rows = lockedRows([
    { type: 'locked_earn_90', currencies: [offer('sol', 6), offer('btc', 5)] },
    { type: 'earn', currencies: [offer('eth', 1)] },
    { type: 'locked_earn_30', currencies: [offer('btc', 4), offer('usdc', 3)] },
  ]);
  expect(rows.map(({ asset_name, for30, for90 }) => [asset_name, for30?.percentage, for90?.percentage])).toEqual([
    ['BTC', 4, 5],
    ['USDC', 3, undefined],
    ['SOL', undefined, 6],
  ]);
});

// The limit itself is outside: one millisecond before seven days is new, exactly seven days is
// not. A missing date is never new.
test('an asset is new for a week', () => {
  const listed = { listing_date: '2026-08-01T00:00:00.000Z' };
  const aWeekLater = Date.parse('2026-08-08T00:00:00.000Z');
  expect([isNewAsset(listed, aWeekLater - 1), isNewAsset(listed, aWeekLater), isNewAsset({})]).toEqual([
    true,
    false,
    false,
  ]);
});
