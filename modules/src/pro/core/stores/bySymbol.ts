/** The entries of a `Map` from each market's symbol to its record. */
export const bySymbol = <Entry extends { symbol: string }>(entries: Entry[]) =>
  entries.map((entry) => [entry.symbol, entry] as const);
