/*
 * Checks sortWallet by the codes of its rows, one case for each sorting.
 */
import type { OwnedAsset } from 'modules/pro/shared/public';
import { bn } from 'packages/utils/bn';
import { sortWallet, type WalletSorting } from './sortWallet';

/**
 * Worth equals amount here, and what is not available sits in orders: 30 with 10 available leaves
 * 20.
 */
const row = (currencySymbol: string, total: number, available = total): OwnedAsset => ({
  currencySymbol,
  balance: bn(total),
  available: bn(available),
  order: bn(total - available),
  balanceFiatValue: bn(total),
  availableFiatValue: bn(available),
});
/**
 * USDT and XLM tie at 30, so their codes decide; XLM has nothing available and drops to the end
 * there.
 */
const wallet = [row('SOL', 0), row('ADA', 0), row('USDT', 30, 10), row('IDR', 0), row('AAVE', 20), row('XLM', 30, 0)];

test.each<[WalletSorting['field'], boolean, string]>([
  ['total', false, 'IDR USDT XLM AAVE SOL ADA'],
  // Rupiah stay on top, and what is worth nothing at the end.
  ['total', true, 'IDR AAVE USDT XLM SOL ADA'],
  ['available', false, 'IDR AAVE USDT SOL ADA XLM'],
  ['asset', false, 'XLM USDT SOL IDR ADA AAVE'],
  ['asset', true, 'AAVE ADA IDR SOL USDT XLM'],
])('by %s, ascending %s: %s', (field, isAscending, codes) => {
  const sorted = sortWallet(wallet, { field, isAscending });
  expect(sorted.map(({ currencySymbol }) => currencySymbol).join(' ')).toBe(codes);
});
