import { whenCustomerLeaves } from 'packages/storage';
import { createSlicedStore } from 'packages/utils/createSlicedStore';
import { type AuthSlice, createAuthSlice } from './createAuthSlice';

type JwtSlice = {
  /** The bearer token of the retail API; empty when there is none. */
  jwt: string;
  setJwt: (token: string) => void;
};

export type SignIn = { auth: AuthSlice; jwt: JwtSlice };

/** Who is signed in. Requests read the token with `getState()` at the moment they are sent. */
export const useAuthBoundStore = createSlicedStore<SignIn>({
  auth: createAuthSlice,
  jwt: (set, get) => ({
    jwt: '',
    setJwt: (jwt) => {
      if (jwt !== get().jwt) set({ jwt });
    },
  }),
});

/** By what a customer is known again when they come back: their e-mail. */
export const presentCustomer = (): string | undefined => useAuthBoundStore.getState().auth.user?.email;

/** A token without a customer is left by a log-in that was given up on the way. */
export function forgetUnusedToken(): void {
  const { auth, jwt } = useAuthBoundStore.getState();
  if (!auth.isLoggedIn) jwt.setJwt('');
}

// A log-in has the next customer's token by then, and a log-out ends the rest.
whenCustomerLeaves(() => useAuthBoundStore.getState().auth.setJustFinishRegister(false));
