/*
 * Orders a copy of the assets by name or worth, with two pinned currencies ahead in either
 * direction.
 */
import type { Sorting } from 'modules/shared/controls/SortableHeader';
import type { UnifiedWalletAsset } from './joinWallets';

export type SortField = 'name' | 'total';

/** Rupiah first, then Tether, whatever the others are sorted by. */
const pinned = ['USDT', 'IDR'];
/**
 * IDR gives 1, USDT 0 and the others -1. Sorting by descending rank puts the pinned ones first;
 * only equal ranks reach the chosen field.
 */
const rank = ({ symbol }: UnifiedWalletAsset) => pinned.indexOf(symbol);

const compare: Record<SortField, (one: UnifiedWalletAsset, other: UnifiedWalletAsset) => number> = {
  name: (one, other) => (one.name < other.name ? -1 : Number(one.name > other.name)),
  // Without totals they stay as they are.
  total: ({ totalBalanceInRupiah: one }, { totalBalanceInRupiah: other }) =>
    (one && other && one.comparedTo(other)) ?? 0,
};

export const sortAssets = (assets: UnifiedWalletAsset[], { field, isAscending }: Sorting<SortField>) =>
  [...assets].sort(
    (one, other) => rank(other) - rank(one) || (isAscending ? compare[field](one, other) : compare[field](other, one)),
  );
