/*
 * Checks `assetRows` on a small wallet: which assets lead, which are dropped, and how the rest are
 * ordered.
 */
import type { ProAssetBalance } from 'modules/pro/core/public';
import { FeatureFlagStatus, featureControlStore } from 'packages/navigation/featureControl';
import { bn } from 'packages/utils/bn';
import { assetRows } from './assetRows';

const { LIVE, OFF } = FeatureFlagStatus;

/**
 * `amount` is both total and free, with nothing in orders; `worth` sets the fiat values on its
 * own, so sorting by value can be told from sorting by amount.
 */
const holding = (amount: number, worth: number): ProAssetBalance => ({
  balance: bn(amount),
  available: bn(amount),
  order: bn(0),
  balanceFiatValue: bn(worth),
  availableFiatValue: bn(worth),
});
const wallet = new Map([
  ['IDR', holding(5, 5)],
  ['SOL', holding(1, 2000)],
  ['ADA', holding(0, 0)],
  ['DAI', holding(1, 10_000)],
  ['GONE', holding(1, 1)],
  ['BTC', holding(0, 0)],
]);

test('a market’s own two assets come first, and nothing takes the place of one that isn’t offered', () => {
  const status = (coin: string) => [coin, { status: coin === 'GONE' ? OFF : LIVE }];
  featureControlStore.setState({ tokens: Object.fromEntries([...wallet.keys()].map(status)) });
  const rows = (base: string, quote: string) =>
    Object.values(assetRows(wallet, base, quote)).map((part) => part.map(({ currencySymbol }) => currencySymbol));
  // BTC leads in spite of its zero balance, while ADA, also at zero, is dropped. DAI at 10,000
  // comes before SOL at 2,000, and GONE is off.
  expect(rows('BTC', 'IDR')).toEqual([
    ['BTC', 'IDR'],
    ['DAI', 'SOL'],
  ]);
  // GONE is switched off, so the head is left with BTC alone. IDR is no longer of the market and
  // goes last among the others, with its 5.
  expect(rows('BTC', 'GONE')).toEqual([['BTC'], ['DAI', 'SOL', 'IDR']]);
});
