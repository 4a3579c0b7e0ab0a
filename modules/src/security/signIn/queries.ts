import { useMutation } from '@tanstack/react-query';
import { forgetUnusedToken, useAuthBoundStore } from 'packages/auth';
import { type LoginFetchConfig, useFetch } from 'packages/network';
import { forgetCustomer } from 'packages/storage';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { type LoginAnswer, loginByApple, loginByEmail, loginByGoogle, registerByEmail } from './api';

function useLogin<Credentials>(factory: (credentials: Credentials) => LoginFetchConfig<LoginAnswer>) {
  const login = useFetch(factory);
  const isOpen = useIsOpen();
  return useMutation({
    mutationFn: async (credentials: Credentials) => {
      const answer = await login(credentials);
      // After a code challenge the answer is the bare record: the sign-in store has it already, and the last customer's
      // traces were gone before that.
      const body = (answer as { data?: LoginAnswer } | undefined)?.data;
      if (!body) return answer;
      if (!isOpen.current) {
        forgetUnusedToken();
        throw new Error('The customer has gone back');
      }
      await forgetCustomer();
      const user = body.data;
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
      await forgetCustomer();
      return answer;
    },
  });
}
