/*
 * Checks which period is chosen at first and how interest is rounded. Each row of the table builds
 * the products anew, sends them through `periodsOf` and hands the result to `firstChoice`, so both
 * are tested as one path.
 */
import { bn } from 'packages/utils/bn';
import type { EarnProduct } from '../api';
import { estimateInterest } from './interest';
import { firstChoice, periodsOf } from './periods';

/**
 * The name is in lower case while the test asks for 'BTC', so a match also shows that case is
 * ignored.
 */
const offer = (is_maintenance = false) => [{ asset_name: 'btc', is_maintenance }] as EarnProduct['currencies'];

test.each<[string, EarnProduct['currencies'], EarnProduct['currencies'], string | undefined, string | undefined]>([
  ['the one that the customer came for', offer(), offer(), 'locked_earn_90', 'locked_earn_90'],
  ['the first, for who came for none', offer(), offer(), undefined, 'locked_earn_30'],
  ['the one that takes the asset', [], offer(), 'locked_earn_30', 'locked_earn_90'],
  ['one that is open', offer(), offer(true), 'locked_earn_90', 'locked_earn_30'],
  ['none, when all are closed', offer(true), [], 'locked_earn_30', undefined],
])('the period that is chosen at first is %s', (_name, thirty, ninety, preferred, chosen) => {
  const periods = periodsOf(
    [
      { type: 'earn', currencies: offer() },
      { type: 'locked_earn_30', period: 30, currencies: thirty },
      { type: 'locked_earn_90', period: 90, currencies: ninety },
    ],
    'BTC',
  );
  expect(firstChoice(periods, preferred as 'earn')).toBe(chosen);
});

test('interest is estimated to the nearest decimal that the asset has', () => {
  // 1000 × 5 / 100 / 365 × 30 is 4.109589041…, cut here to the default decimals.
  expect(estimateInterest(bn(1000), '5', 30).toFixed()).toBe('4.10958904');
  expect(estimateInterest(bn(1000), 5, 30, 2).toFixed()).toBe('4.11');
});
