import type { FavouriteSite } from './useFavouriteSites';

/** What the customer has done to their favourites, and not yet saved. */
export type Edits = { order: string[]; removed: string[]; added: FavouriteSite[] };

export const noEdits: Edits = { order: [], removed: [], added: [] };

/** The favourites with these edits. What was added elsewhere meanwhile comes behind those that were put in order. */
export function withEdits(sites: FavouriteSite[], { order, removed, added }: Edits): FavouriteSite[] {
  const all = [...sites, ...added].filter(({ id }) => !removed.includes(id));
  const place = ({ id }: FavouriteSite) => (order.includes(id) ? order.indexOf(id) : order.length);
  return all.sort((one, other) => place(one) - place(other));
}
