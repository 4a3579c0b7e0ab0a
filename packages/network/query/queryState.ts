/**
 * What is known of something that the server tells; each result of `useQuery` is one. Without `data` it is not known yet,
 * or not at all after an error: never read that as 0, as "none" or as "no". A refresh keeps the data, also one that fails.
 */
export type QueryState<Data> = {
  data: Data | undefined;
  isError: boolean;
  errorUpdateCount?: number;
  /** Without it, the queries of the whole screen run again. */
  refetch?: () => unknown;
};

/** True from the first failure until there is an answer: a poll that tries again changes nothing on the screen. */
export const hasNoAnswer = ({ data, isError, errorUpdateCount = 0 }: QueryState<unknown>): boolean =>
  data === undefined && (isError || errorUpdateCount > 0);

type States<Parts extends unknown[]> = { [Index in keyof Parts]: QueryState<Parts[Index]> };

/** One state out of several: `join` runs once all parts are known, so that no sum lacks one of them. */
export function combineQueries<Parts extends unknown[], Data>(
  parts: readonly [...States<Parts>],
  join: (...known: Parts) => Data,
): QueryState<Data> {
  const known = parts.map(({ data }) => data);
  const failed = (parts as readonly QueryState<unknown>[]).filter(hasNoAnswer);
  return {
    data: known.includes(undefined) ? undefined : join(...(known as Parts)),
    isError: failed.length > 0,
    refetch: () => Promise.all(failed.map(({ refetch }) => refetch?.())),
  };
}
