/*
 * Checks which wallets remain once zeros are hidden, and how loosely a search matches, with plain
 * values and no rendering.
 */
import type { WalletBalanceListItem } from 'modules/coins/public';
import { isFound } from 'modules/coins/public';
import { withoutZeros } from './withoutZeros';

/**
 * The cast lets a bare currencyGroup pass for a wallet, which is enough because withoutZeros reads
 * no other field.
 */
const wallets = ['IDR', 'BTC', 'ETH'].map((currencyGroup) => ({ currencyGroup }) as WalletBalanceListItem);

test.each([
  ['only what is held, in the order of the catalogue', ['ETH', 'IDR'], false, ['IDR', 'ETH']],
  ['everything to who holds nothing', [], false, ['IDR', 'BTC', 'ETH']],
  ['nothing yet while it is not known what is held', undefined, false, undefined],
  ['everything when that cannot be known', undefined, true, ['IDR', 'BTC', 'ETH']],
])('a list without zeros shows %s', (_what, held, isError, shown) => {
  expect(withoutZeros({ wallets, held, isError })?.map(({ currencyGroup }) => currencyGroup)).toEqual(shown);
});

// Outer spaces and letter case don't count, and a part of the name or code is enough; "bitcoins"
// is longer than both and finds nothing.
test.each([
  ['', true],
  [' btc ', true],
  ['COIN', true],
  ['tc', true],
  ['bitcoins', false],
])('a search for "%s" finds Bitcoin: %s', (search, isIt) => {
  expect(isFound({ name: 'Bitcoin', currencyGroup: 'BTC' }, search)).toBe(isIt);
});
