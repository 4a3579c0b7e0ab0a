import { useAuth } from 'packages/auth';
import { type FetchConfig, Network, RetailQueryKeys, useQuery } from 'packages/network';

type Username = { payload?: { username?: string; version?: number } };

const HOUR_MS = 3_600_000;

const fetchMyUsername = (): FetchConfig<Username> => ({ method: 'GET', url: '/v2/tag/me' });

/** The name under which other customers find this one. */
export function useQueryDovraUsernameMe() {
  const { isLoggedIn } = useAuth();
  const request = Network.hooks.useFetch(fetchMyUsername);
  return useQuery({
    queryKey: [RetailQueryKeys.DOVRA_USERNAME_QUERY_KEY],
    // Of the answer only the body: the rest holds the token, and this query is kept on the device in plain text.
    queryFn: async () => ({ data: (await request()).data }),
    enabled: isLoggedIn,
    staleTime: HOUR_MS,
    meta: { persist: true },
  });
}
