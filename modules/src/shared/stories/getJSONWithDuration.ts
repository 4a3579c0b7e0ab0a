import { instance } from 'packages/network/outsideClient';
import { filmLength, loadFilmPlayer } from 'packages/platform/film';

export type StoryFilm = {
  json: object;
  /** Milliseconds. */
  duration: number;
};

/** A page of stories as a query has it: `useQuery({ queryFn: () => getJSONWithDuration(address) })`. */
export type StoryPage = { data: StoryFilm | undefined; isLoading: boolean; isError: boolean };

/** A hung connection must end as a failure that can be tried again. */
const TIMEOUT_MS = 30_000;

/** A film from the file host. It counts as there once the player is too, or its time would run before its pictures do. */
export async function getJSONWithDuration(address: string): Promise<StoryFilm> {
  const [{ data: json }] = await Promise.all([instance.get(address, { timeout: TIMEOUT_MS }), loadFilmPlayer()]);
  const duration = filmLength(json);
  if (!duration) throw new Error(`${address} is no film`);
  return { json, duration };
}
