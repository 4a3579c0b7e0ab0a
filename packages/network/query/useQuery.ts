import { type UseQueryOptions, useQuery as useCachedQuery } from '@tanstack/react-query';
import { isLowEndDevice } from 'packages/platform/lowEndDevice';
import { useGroupMember } from './groupQuery';
import { asReading } from './reading';
import { useIsCovered } from './useIsCovered';

/** Reads from the server through the query cache, and refreshes together with the screen it is on. */
export const useQuery = ((options: UseQueryOptions) => {
  const polls = Boolean(options.refetchInterval);
  const isCovered = useIsCovered(polls);
  const query = useCachedQuery({
    ...asReading(options),
    // A phone that can hardly keep up never polls; the customer can still refresh by hand.
    ...(polls && isLowEndDevice() && { refetchInterval: false }),
    ...(isCovered && { subscribed: false }),
  });
  useGroupMember(query);
  return query;
}) as typeof useCachedQuery;
