/*
 * Holds the sort options for the coins of a category, the step from one sorting to the next, and
 * the sorting itself. An option's `value` names it in the `Sorting` state, while its `field` tells
 * `sorted` which figure to compare.
 */
import type { MarketCategoryAsset } from './api';

export const K_MARKET_SORT_OPTIONS = [
  { value: 'gain', title: 'market.24h_changes.pill', field: 'price_24h_percentage' },
  { value: 'trending', title: 'market.volume.pill', field: 'trading_volume_24h' },
  { value: 'market_cap', title: 'market.market_cap.pill', field: 'market_cap' },
] as const;

type Option = (typeof K_MARKET_SORT_OPTIONS)[number];

/** Without one, the exchange's own order holds. */
export type Sorting = { by: Option['value']; isAscending: boolean } | undefined;

/** Each press on an option leads on: largest first, smallest first, the exchange's order. */
export function nextSorting(current: Sorting, pressed: Option['value']): Sorting {
  if (current?.by !== pressed) return { by: pressed, isAscending: false };
  return current.isAscending ? undefined : { by: pressed, isAscending: true };
}

export function sorted(assets: MarketCategoryAsset[], sorting: Sorting): MarketCategoryAsset[] {
  const option = K_MARKET_SORT_OPTIONS.find(({ value }) => value === sorting?.by);
  if (!option) return assets;
  const direction = sorting?.isAscending ? 1 : -1;
  // `sort` works in place, so a copy is sorted and the caller's array keeps its order. Largest
  // first turns 5 and 8 into -1 * (5 - 8) = 3, which puts 8 ahead.
  return [...assets].sort((one, other) => direction * (Number(one[option.field]) - Number(other[option.field])));
}
