import type { TokenStats } from 'modules/pro/core/public';

/** One row of any list of Pro markets. */
export type ProMarketListItem = {
  /** A pair, "BTC-IDR", or a futures contract, "BTCUSDT-PERP". */
  symbol: string;
  price: number;
  /** What the price did in the last 24 hours: 0.05 is 5 % up. */
  changes: number;
  /** What changed hands in the last 24 hours, in the currency of the price. */
  volume: number;
};

const columns = { NAME: 'symbol', VOL: 'volume', PRICE: 'price', CHANGE: 'changes' } as const;
export type MarketColumn = keyof typeof columns;
export type MarketSort = `${MarketColumn}_${'ASC' | 'DESC'}`;

/** Figures that aren't known come last, whichever way; what is equal stands by name, so that no two rows trade places. */
export function sortMarkets(rows: readonly ProMarketListItem[], sortBy: MarketSort): ProMarketListItem[] {
  const [column, direction] = sortBy.split('_') as [MarketColumn, string];
  const field = columns[column];
  const sign = direction === 'ASC' ? 1 : -1;
  const byName = (one: ProMarketListItem, other: ProMarketListItem) =>
    one.symbol < other.symbol ? -1 : Number(one.symbol > other.symbol);
  if (field === 'symbol') return [...rows].sort((one, other) => sign * byName(one, other));
  return [...rows].sort((one, other) => {
    const [a, b] = [one[field], other[field]];
    if (Number.isNaN(a) || Number.isNaN(b)) return Number(Number.isNaN(a)) - Number(Number.isNaN(b));
    return sign * (a - b) || byName(one, other);
  });
}

export const marketFilters = ['ALL', 'TRENDING', 'GAINERS', 'LOSERS', 'NEW'] as const;
export type MarketFilter = (typeof marketFilters)[number];

const TOP = 10;

/** The rows that a pill leaves. All but the first pill have an order of their own. */
export function filterMarkets(
  rows: readonly ProMarketListItem[],
  filter: MarketFilter,
  { trending, newListings }: TokenStats,
): readonly ProMarketListItem[] {
  const named = (symbols: readonly string[]) => {
    const bySymbol = new Map(rows.map((row) => [row.symbol, row]));
    return symbols.flatMap((symbol) => bySymbol.get(symbol) ?? []);
  };
  switch (filter) {
    case 'TRENDING':
      return named(trending).slice(0, TOP);
    case 'NEW':
      return named(newListings);
    case 'GAINERS': {
      const risers = rows.filter(({ changes }) => changes > 0);
      return sortMarkets(risers, 'CHANGE_DESC').slice(0, TOP);
    }
    case 'LOSERS': {
      const fallers = rows.filter(({ changes }) => changes < 0);
      return sortMarkets(fallers, 'CHANGE_ASC').slice(0, TOP);
    }
    default:
      return rows;
  }
}

/** Those whose symbol contains what the customer types. */
export function searchMarkets(rows: readonly ProMarketListItem[], keyword: string): ProMarketListItem[] {
  const wanted = keyword.toLowerCase();
  return rows.filter(({ symbol }) => symbol.toLowerCase().includes(wanted));
}
