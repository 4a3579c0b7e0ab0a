import { HIGHLIGHTED_TRADING_PAIRS, K_MARKET_PAIR_IDRT, PRO_IDR_QUOTE } from 'modules/pro/core/public';
import type { OwnedAsset } from 'modules/pro/shared/public';
import type { Sorting } from 'modules/shared/controls/SortableHeader';

export type WalletSorting = Sorting<'asset' | 'total' | 'available'>;

const byCode = (one: OwnedAsset, other: OwnedAsset) => (one.currencySymbol < other.currencySymbol ? -1 : 1);

/** Rupiah first; then whatever is worth something; what is worth nothing last, well-known assets before the others. */
const groupOf = ({ currencySymbol }: OwnedAsset, isEmpty: boolean) => {
  if (currencySymbol === K_MARKET_PAIR_IDRT) return 0;
  if (!isEmpty) return 1;
  return HIGHLIGHTED_TRADING_PAIRS.includes(currencySymbol + PRO_IDR_QUOTE) ? 2 : 3;
};

/** The rows of the wallet in the order that its head names. Those of one value stand in the order of their codes. */
export function sortWallet(assets: OwnedAsset[], { field, isAscending }: WalletSorting): OwnedAsset[] {
  const named = [...assets].sort(byCode);
  if (field === 'asset') return isAscending ? named : named.reverse();
  const worthOf = (asset: OwnedAsset) => (field === 'total' ? asset.balanceFiatValue : asset.availableFiatValue);
  return named
    .map((asset) => ({ asset, value: worthOf(asset), group: groupOf(asset, worthOf(asset).isZero()) }))
    .sort((one, other) => one.group - other.group || (isAscending ? 1 : -1) * (one.value.comparedTo(other.value) ?? 0))
    .map(({ asset }) => asset);
}
