/*
 * Checks how the numbers of a ticker are written: signs, grouping, decimals and the short forms of
 * large amounts.
 */
import { perpsFigures } from './perpsFigures';

const ticker = {
  symbol: '',
  lastPrice: 90_000.5,
  prevPrice: 90_000,
  changes: 0.000006,
  high: 90_100,
  low: 89_000,
  volume: 2,
  markPrice: 0,
  fundingRate: 0,
  predictedFundingRate: 0,
  openInterest: 999_999,
};

// In the first case 0.000006 is too small to show as a percentage, but the plus stays, as it comes
// from the change in money. 1,999,999 is cut to "1,99M" and not rounded up.
test.each([
  ['a rise', ticker, '+0,50 (0,00%)', '999.999', '180.001'],
  [
    'a fall',
    { ...ticker, lastPrice: 81_000, changes: -0.1, openInterest: 1_999_999 },
    '-9.000,00 (10,00%)',
    '1,99M',
    '162.000',
  ],
  ['no change', { ...ticker, lastPrice: 90_000, changes: 0, volume: 20_000 }, '0,00 (0,00%)', '999.999', '1,80B'],
])('%s', (_, market, change, openInterest, settlementVolume) => {
  expect(perpsFigures(market, 2)).toMatchObject({ change, openInterest, settlementVolume, high: '90.100,00' });
});
