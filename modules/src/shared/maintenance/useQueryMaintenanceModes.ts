import { activeEnvironmentConfig } from 'packages/config';
import { useQuery } from 'packages/network';
import { instance } from 'packages/network/outsideClient';

export type MaintenanceMode = { key: string; active: boolean };

/** A hung connection must not hold the next poll back for ever. */
const TIMEOUT_MS = 30_000;

export const maintenanceQueryKey = (queryKey: string, filterKey?: string) => ['maintenance-modes', queryKey, filterKey];

/** What the exchange has put into maintenance under a key; an empty list means that it works. */
export function useQueryMaintenanceModes({
  queryKey,
  filterKey,
  refetchInterval,
}: {
  queryKey: string;
  filterKey?: string;
  refetchInterval?: number;
}) {
  return useQuery({
    queryKey: maintenanceQueryKey(queryKey, filterKey),
    queryFn: async () => {
      const { data } = await instance.request<MaintenanceMode[]>({
        method: 'GET',
        baseURL: activeEnvironmentConfig.DOVRA_CONTENT_BASE_URL,
        url: '/maintenance-modes',
        params: { [filterKey ? `key_${filterKey}` : 'key']: queryKey, active: true },
        headers: { 'Cache-Control': 'no-cache', Pragma: 'no-cache' },
        timeout: TIMEOUT_MS,
      });
      // The log-in page of a public Wi-Fi answers in the service's place, and must not close the app.
      if (!Array.isArray(data)) throw new Error('No list of maintenance modes');
      return data;
    },
    enabled: queryKey !== '',
    gcTime: 0,
    staleTime: 0,
    refetchOnMount: 'always',
    refetchInterval,
  });
}
