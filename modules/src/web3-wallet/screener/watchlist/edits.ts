/** What the customer has done to their watchlist, and not yet saved. */
export type Edits = { order: string[]; removed: string[] };

/** The watchlist with these edits. What was added elsewhere meanwhile stays, at its end. */
export const withEdits = (list: string[], { order, removed }: Edits): string[] =>
  [...order.filter((id) => list.includes(id)), ...list.filter((id) => !order.includes(id))].filter(
    (id) => !removed.includes(id),
  );
