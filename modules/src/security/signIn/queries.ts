import { useMutation } from '@tanstack/react-query';
import { useAuthBoundStore } from 'packages/auth';
import { type LoginFetchConfig, useFetch } from 'packages/network';
import { clearQueryCache } from 'packages/network/query/queryClient';
import { clearUserData } from '../session/clearUserData';
import { type LoginAnswer, loginByApple, loginByEmail, loginByGoogle, registerByEmail } from './api';

/** What an earlier customer or guest has left is gone before the new one is known to any screen. */
async function forgetEarlierCustomer() {
  clearQueryCache();
  await clearUserData();
}

function useLogin<Credentials>(factory: (credentials: Credentials) => LoginFetchConfig<LoginAnswer>) {
  const login = useFetch(factory);
  return useMutation({
    mutationFn: async (credentials: Credentials) => {
      const answer = await login(credentials);
      await forgetEarlierCustomer();
      // After a code challenge the answer is the bare record, which the sign-in store has already.
      const user = (answer as { data?: LoginAnswer } | undefined)?.data?.data;
      if (user && Object.keys(user).length > 0) useAuthBoundStore.getState().auth.setUser(user);
      return answer;
    },
  });
}

export const useMutateLoginEmail = () => useLogin(loginByEmail);
export const useMutateLoginGmail = () => useLogin(loginByGoogle);
export const useMutateLoginAppleId = () => useLogin(loginByApple);

export function useMutateRegisterEmail() {
  const register = useFetch(registerByEmail);
  return useMutation({
    mutationFn: async (credentials: Parameters<typeof registerByEmail>[0]) => {
      const answer = await register(credentials);
      await forgetEarlierCustomer();
      return answer;
    },
  });
}
