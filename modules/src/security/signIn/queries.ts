/*
 * Turns the requests of api.ts into mutations for the screens, which take their pending state and
 * outcome from them.
 */
import { useMutation } from '@tanstack/react-query';
import { useFetch } from 'packages/network';
import { forgetCustomer } from 'packages/storage';
import { loginByApple, loginByEmail, loginByGoogle, registerByEmail } from './api';

// The request pipeline lets the customer in: some log-ins end only after a code.
export const useMutateLoginEmail = () => useMutation({ mutationFn: useFetch(loginByEmail) });
export const useMutateLoginGmail = () => useMutation({ mutationFn: useFetch(loginByGoogle) });
export const useMutateLoginAppleId = () => useMutation({ mutationFn: useFetch(loginByApple) });

export function useMutateRegisterEmail() {
  const register = useFetch(registerByEmail);
  return useMutation({
    mutationFn: async (credentials: Parameters<typeof registerByEmail>[0]) => {
      const answer = await register(credentials);
      // Reached only once the server has accepted the registration. It is awaited, so
      // RegisterEmailScreen loads the user after it has ended, and its failure would fail the
      // mutation too.
      await forgetCustomer();
      return answer;
    },
  });
}
