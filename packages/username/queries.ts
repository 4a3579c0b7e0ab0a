import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { useAuth } from 'packages/auth';
import { type Answer, type ApiError, isAnswerLost, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { BrazeAnalytics, USERNAME_PROPERTY_KEY } from 'packages/tracking';
import {
  answer,
  type ByBlockchainAddress,
  type ByUsername,
  fetchMyUsername,
  fetchUsername,
  fetchUsernameByAddress,
  type UsernameAnswer,
  updateUsername,
} from './api';

type Found = Pick<Answer<UsernameAnswer>, 'data'>;

const HOUR_MS = 3_600_000;
const { DOVRA_USERNAME_BLOCKCHAIN_QUERY_KEY, DOVRA_USERNAME_CHECK_QUERY_KEY, DOVRA_USERNAME_QUERY_KEY } =
  RetailQueryKeys;

/** The name under which other customers find this one. */
export function useQueryDovraUsernameMe() {
  const { isLoggedIn } = useAuth();
  const request = useFetch(fetchMyUsername);
  return useQuery({
    queryKey: [DOVRA_USERNAME_QUERY_KEY],
    queryFn: (): Promise<Found> => request(),
    enabled: isLoggedIn,
    staleTime: HOUR_MS,
    meta: { persist: { data: answer } },
  });
}

/** Who has a name. */
export function useQueryUsername(params: ByUsername, enabled = true) {
  const { isLoggedIn } = useAuth();
  const request = useFetch(fetchUsernameQuietly);
  return useQuery({
    queryKey: [DOVRA_USERNAME_CHECK_QUERY_KEY, params],
    queryFn: () => request(params),
    enabled: enabled && isLoggedIn,
  });
}

const fetchUsernameQuietly = (params: ByUsername) => ({ ...fetchUsername(params), showSnackbarOnError: false });

/** The exchange does not tell who owns the address of a rupiah token. */
const isOwnerTold = ({ currency }: ByBlockchainAddress) => !currency.includes('IDRT');

/** Which customer owns a deposit address; without a record nobody here does, as far as we know. */
export function useQueryUsernameByBlockchainAddress(params: ByBlockchainAddress, enabled = true) {
  const { isLoggedIn } = useAuth();
  const request = useFetch(fetchUsernameByAddress);
  return useQuery({
    queryKey: [DOVRA_USERNAME_BLOCKCHAIN_QUERY_KEY, params],
    queryFn: () =>
      request(params).catch((error) => {
        if (isAnswerLost(error)) throw error;
        return { data: {} };
      }) as Promise<Found>,
    enabled: enabled && isLoggedIn && isOwnerTold(params),
  });
}

/** The same for a step that waits for it: the owner's username, if there is one and the exchange tells it. */
export function useAskUsernameByBlockchainAddress() {
  const request = useFetch(fetchUsernameByAddress);
  return async (params: ByBlockchainAddress): Promise<string | undefined> => {
    const found = isOwnerTold(params) && (await request(params));
    return typeof found === 'object' ? found.data.payload?.username : undefined;
  };
}

/** Looks a name up when the customer asks for it. */
export const useMutateCheckUsername = () => useMutation({ mutationFn: useFetch(fetchUsername) });

type UpdateOptions = Omit<UseMutationOptions<Answer<UsernameAnswer>, ApiError, ByUsername>, 'mutationFn'>;

/** Gives the signed-in customer a new name. */
export function useMutateUpdateDovraUsername(options: UpdateOptions = {}) {
  const queryClient = useQueryClient();
  const queryKey = [DOVRA_USERNAME_QUERY_KEY];
  return useMutation({
    ...options,
    mutationFn: useFetch(updateUsername),
    onSuccess: (updated, variables, ...rest) => {
      const saved = updated.data.payload;
      if (saved?.username) BrazeAnalytics.setBrazeCustomAttribute(USERNAME_PROPERTY_KEY, saved.username);
      // The next screen congratulates on the new name: it must not show the old one until the record is loaded again.
      queryClient.setQueryData<Found>(queryKey, (known) => ({
        data: { payload: { ...known?.data.payload, ...variables, ...saved } },
      }));
      void queryClient.invalidateQueries({ queryKey });
      return options.onSuccess?.(updated, variables, ...rest);
    },
  });
}
