import { type UseInfiniteQueryOptions, useInfiniteQuery as useCachedInfiniteQuery } from '@tanstack/react-query';
import { useGroupMember } from './groupQuery';

/** Reads a list page by page through the query cache, and refreshes together with the screen it is on. */
export const useInfiniteQuery = ((options: UseInfiniteQueryOptions) => {
  const query = useCachedInfiniteQuery(options);
  useGroupMember(query);
  return query;
}) as typeof useCachedInfiniteQuery;
