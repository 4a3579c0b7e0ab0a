import { useMutation } from '@tanstack/react-query';
import { type UserDetail, useAuth, useAuthBoundStore } from 'packages/auth';
import { extendUserData } from 'packages/auth/user';
import { type QueryState, RetailQueryKeys, request, silently, useFetch, useQuery } from 'packages/network';
import { currentSignIn } from 'packages/network/call/signIn';
import { userDetail } from 'packages/network/customer';
import { maybe } from 'packages/network/form';
import { useEffect } from 'react';

const fetchMe = () => request({ method: 'GET', url: '/v3/user/me', answer: { data: { user: maybe(userDetail) } } });
const fetchMeSilently = () => silently(fetchMe());

/** The signed-in customer's record for screens that need more of it than the sign-in store holds. */
export function useQueryUserDetail({ enabled = true }: { enabled?: boolean } = {}) {
  const askMe = useFetch(fetchMe);
  return useQuery({
    queryKey: [RetailQueryKeys.DEVICE_USER_QUERY_KEY],
    queryFn: async () => extendUserData((await askMe()).data.data.user) ?? null,
    enabled,
  });
}

/**
 * The signed-in customer's whole record. A log-in brings a few of its members; without the others nobody knows what
 * protects the account, or how the customer is called.
 */
export function useUserRecord(): QueryState<UserDetail> {
  const { isLoggedIn, user } = useAuth();
  const isWhole = user?.gauth !== undefined;
  const { data: missing, isError, errorUpdateCount, refetch } = useQueryUserDetail({ enabled: isLoggedIn && !isWhole });
  useEffect(() => {
    if (missing && !isWhole) useAuthBoundStore.getState().auth.setUser(missing);
  }, [missing, isWhole]);
  return { data: isWhole ? user : undefined, isError: isError || missing === null, errorUpdateCount, refetch };
}

/** Loads the signed-in customer's record into the sign-in store. */
export function useMutateFetchMe() {
  const askMe = useFetch(fetchMeSilently);
  return useMutation({
    mutationFn: async () => {
      const signIn = currentSignIn();
      const answer = await askMe();
      const user = answer === true ? undefined : answer.data.data.user;
      // An answer may come after the customer has logged out, and must not log them in again.
      if (user && !signIn.isOver()) useAuthBoundStore.getState().auth.setUser(extendUserData(user));
      return answer;
    },
    // Whoever waits for the record goes on without it when there is no connection.
    networkMode: 'always',
  });
}
