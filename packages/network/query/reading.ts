import type { QueryFunctionContext } from '@tanstack/react-query';

/** A request that a query sends, not a press. `isQuiet` while nobody waits for its first answer. */
type Reading = { isQuiet: boolean };

let current: Reading | undefined;

/** Whether a query is starting the request that asks; to be read before anything is awaited. */
export const currentReading = () => current;

/**
 * Lets requests know that a query sends them. Only the first try of a query, or the next page of a list, speaks when it
 * fails: a poll without a connection would tell the customer so again and again.
 */
export function asReading<Options extends { queryFn?: unknown }>(options: Options): Options {
  const { queryFn } = options;
  if (typeof queryFn !== 'function') return options;
  return {
    ...options,
    queryFn: (context: QueryFunctionContext) => {
      const state = context.client.getQueryState(context.queryKey);
      const isFirstTry = state?.data === undefined && !state?.errorUpdateCount && !state?.fetchFailureCount;
      const before = current;
      current = { isQuiet: !isFirstTry && !state?.fetchMeta?.fetchMore };
      try {
        return queryFn(context);
      } finally {
        current = before;
      }
    },
  };
}
