/*
 * Asks the content service for the active maintenance entries under one key and returns the state
 * of that query. Results count as stale at once and are dropped when nobody uses them, so a
 * remount asks again.
 */
import { useQuery } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import { flag, maybe, text } from 'packages/network/form';

/**
 * `filterKey` belongs to the cache key, because the same `queryKey` matched in another way is
 * another question.
 */
export const maintenanceQueryKey = (queryKey: string, filterKey?: string) => ['maintenance-modes', queryKey, filterKey];

/** What the exchange has put into maintenance under a key; an empty list means that it works. */
export function useQueryMaintenanceModes({
  queryKey,
  filterKey,
  refetchInterval,
}: {
  queryKey: string;
  filterKey?: string;
  /**
   * In milliseconds; without it nothing is polled.
   */
  refetchInterval?: number;
}) {
  return useQuery({
    queryKey: maintenanceQueryKey(queryKey, filterKey),
    queryFn: () =>
      contentList(
        'maintenance-modes',
        { key: maybe(text), active: flag },
        { [filterKey ? `key_${filterKey}` : 'key']: queryKey, active: true },
      ),
    enabled: queryKey !== '',
    gcTime: 0,
    staleTime: 0,
    refetchOnMount: 'always',
    refetchInterval,
  });
}
