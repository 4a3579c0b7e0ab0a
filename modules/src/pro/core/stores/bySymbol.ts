/** For maps of markets. */
export const bySymbol = <Entry extends { symbol: string }>(entries: Entry[]) =>
  entries.map((entry) => [entry.symbol, entry] as const);
