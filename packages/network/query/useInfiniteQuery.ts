import { type UseInfiniteQueryOptions, useInfiniteQuery as useCachedInfiniteQuery } from '@tanstack/react-query';
import { useGroupMember } from './groupQuery';
import { asReading } from './reading';

/** Reads a list page by page through the query cache, and refreshes together with the screen it is on. */
export const useInfiniteQuery = ((options: UseInfiniteQueryOptions) => {
  const query = useCachedInfiniteQuery(asReading(options));
  useGroupMember(query);
  return query;
}) as typeof useCachedInfiniteQuery;
