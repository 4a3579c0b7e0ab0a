import { type UseQueryOptions, useQuery as useCachedQuery } from '@tanstack/react-query';
import { isLowEndDevice } from 'packages/platform/lowEndDevice';
import { useGroupMember } from './groupQuery';
import { asReading } from './reading';
import { useIsCoveredByNow } from './useIsCovered';

/**
 * Reads from the server through the query cache, on its own: a pull to refresh leaves it alone, and what it polls is all
 * that keeps it up to date, on slow phones too.
 */
export const useLoneQuery = ((options: UseQueryOptions) => {
  const isCovered = useIsCoveredByNow(Boolean(options.refetchInterval));
  return useCachedQuery({ ...asReading(options), ...(isCovered && { subscribed: false }) });
}) as typeof useCachedQuery;

/** Reads from the server through the query cache, and refreshes together with the screen it is on. */
export const useQuery = ((options: UseQueryOptions) => {
  // A phone that can hardly keep up never polls; the customer can still refresh by hand.
  const restsHere = Boolean(options.refetchInterval) && isLowEndDevice();
  const query = useLoneQuery({ ...options, ...(restsHere && { refetchInterval: false }) });
  useGroupMember(query);
  return query;
}) as typeof useCachedQuery;
