/*
 * Checks how wallets are joined and sorted, with one set of sources that all cases share. The
 * fixtures pass through the same readers as real answers, so parsing is covered along with the
 * adding up. Each case compares short strings rather than whole objects.
 */
import { bn } from 'packages/utils/bn';
import type { UnifiedBalances } from './api';
import { joinWallets, readProSpot, readRetail, type UnifiedWallet } from './joinWallets';
import { sortAssets } from './sortAssets';

const asset = (balance: string, total: string) => ({
  balance,
  available: balance,
  order: '0',
  notional: { available: total, total },
});
/**
 * ETH is split over two earn types that must come out as one amount of 18000000. ADA has a balance
 * but no worth, so it must vanish. The commission of 500 must raise the rupiah balance to 1000500
 * and leave its worth at 1000000.
 */
const retail: UnifiedBalances = {
  wallet_balances: [
    { crypto_asset: 'IDR', wallet_types: [{ type: 'SPOT', balance: '1000000', balance_idr: '1000000' }] },
    {
      crypto_asset: 'ETH',
      wallet_types: [
        { type: 'EARN', balance: '0.1', balance_idr: '6000000' },
        { type: 'LOCKED_EARN', balance: '0.2', balance_idr: '12000000' },
      ],
    },
    { crypto_asset: 'ADA', wallet_types: [{ type: 'SPOT', balance: '0.00000001', balance_idr: '0' }] },
  ],
  summary_balances: { commission_balance_idr: '500' },
};
/**
 * The only pair is for BTC, which is why BTC alone ends up with 6 decimal places.
 */
const sources = {
  proSpot: readProSpot({ BTC: asset('0.00012345678', '222222'), ETH: asset('0.3', ''), SOL: asset('0', '0') }),
  retail: readRetail(retail),
  futures: { USDT: { PRO_FUTURES: { balance: bn(10), balanceInRupiah: bn(164000) } } },
  currencies: [],
  symbols: [{ symbol: 'BTC-IDR', size_decimals: 6 }],
};
const show = ({ assets }: UnifiedWallet) =>
  assets.map(
    ({ symbol, totalBalance, totalBalanceInRupiah, decimalPlaces }) =>
      `${symbol} ${totalBalance} ${totalBalanceInRupiah} ${decimalPlaces}`,
  );

test('amounts add up across wallets, and what is worth nothing is left out', () => {
  const wallet = joinWallets(sources);
  expect(show(wallet)).toEqual([
    'BTC 0.00012345678 222222 6',
    'IDR 1000500 1000000 8',
    'ETH 0.6 18000000 8',
    'USDT 10 164000 8',
  ]);
  // 222222 + 1000000 + 18000000 + 164000.
  expect(wallet.total?.toFixed()).toBe('19386222');
  expect(wallet.values.EARN?.toFixed()).toBe('18000000');
});

test('without one of the wallets no total is told, and nothing counts as 0', () => {
  const wallet = joinWallets({ ...sources, retail: undefined });
  expect(show(wallet)).toEqual(['BTC undefined undefined 6', 'USDT undefined undefined 8']);
  expect(wallet.total).toBeUndefined();
  expect([wallet.values.SPOT, wallet.values.PRO_SPOT?.toFixed()]).toEqual([undefined, '222222']);
});

// No currencies are given, so names fall back to symbols, and only BTC and ETH trade places.
test.each([
  [{ field: 'total', isAscending: false }, 'IDR USDT ETH BTC'],
  [{ field: 'total', isAscending: true }, 'IDR USDT BTC ETH'],
  [{ field: 'name', isAscending: false }, 'IDR USDT ETH BTC'],
  [{ field: 'name', isAscending: true }, 'IDR USDT BTC ETH'],
] as const)('sorted by %j, rupiah and Tether lead', (sorting, order) => {
  const sorted = sortAssets(joinWallets(sources).assets, sorting);
  expect(sorted.map(({ symbol }) => symbol).join(' ')).toBe(order);
});
