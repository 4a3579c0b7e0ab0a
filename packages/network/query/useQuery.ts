import { type UseQueryOptions, useQuery as useCachedQuery } from '@tanstack/react-query';
import { isLowEndDevice } from 'packages/platform/lowEndDevice';
import { useGroupMember } from './groupQuery';

/** Reads from the server through the query cache, and refreshes together with the screen it is on. */
export const useQuery = ((options: UseQueryOptions) => {
  // A phone that can hardly keep up never polls; the customer can still refresh by hand.
  const isTooSlowToPoll = Boolean(options.refetchInterval) && isLowEndDevice();
  const query = useCachedQuery(isTooSlowToPoll ? { ...options, refetchInterval: false } : options);
  useGroupMember(query);
  return query;
}) as typeof useCachedQuery;
