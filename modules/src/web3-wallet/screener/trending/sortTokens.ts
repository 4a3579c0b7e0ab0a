/*
 * Sorts tokens by market cap or price change, comparing the string figures as numbers. Tokens with
 * and without a figure are parted first, only the former are sorted, and the latter are appended.
 */
import type { Sorting } from 'modules/shared/controls/SortableHeader';
import { ScreenerFilterSortBy, type W3WScreenerToken } from 'modules/web3-wallet/core/public';
import { bn } from 'packages/utils/bn';

export type TokenSorting = Sorting<typeof ScreenerFilterSortBy.marketCap | typeof ScreenerFilterSortBy.priceChange>;

const fields = {
  [ScreenerFilterSortBy.marketCap]: 'market_cap',
  [ScreenerFilterSortBy.priceChange]: 'changes_price_percentage',
} as const;

/** By one of their figures, or as the exchange has them. Tokens without that figure come last, whichever way. */
export function sortTokens(tokens: W3WScreenerToken[], sorting?: TokenSorting): W3WScreenerToken[] {
  if (!sorting) return tokens;
  // An empty or missing figure becomes NaN, but "0" is a non-empty string and stays a figure.
  const figures = tokens.map((token) => ({ token, figure: bn(token[fields[sorting.field]] || Number.NaN) }));
  const known = figures.filter(({ figure }) => !figure.isNaN());
  const unknown = figures.filter(({ figure }) => figure.isNaN());
  const way = sorting.isAscending ? 1 : -1;
  // The direction flips the comparison rather than the result, so equal figures keep their order
  // both ways. known is a new array, so sorting in place leaves the caller's tokens alone.
  known.sort((one, other) => way * (one.figure.comparedTo(other.figure) ?? 0));
  return [...known, ...unknown].map(({ token }) => token);
}
