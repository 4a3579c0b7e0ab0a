import { create } from 'zustand';
import { type AuthSlice, createAuthSlice } from './createAuthSlice';

type JwtSlice = {
  /** The bearer token of the retail API; empty when there is none. */
  jwt: string;
  setJwt: (token: string) => void;
};

export type SignIn = { auth: AuthSlice; jwt: JwtSlice };

/** Who is signed in. Requests read the token with `getState()` at the moment they are sent. */
export const useAuthBoundStore = create<SignIn>((set, get) => ({
  auth: createAuthSlice(
    (fields) => set(({ auth }) => ({ auth: { ...auth, ...fields } })),
    () => get().auth,
  ),
  jwt: {
    jwt: '',
    setJwt: (token) => {
      if (token !== get().jwt.jwt) set(({ jwt }) => ({ jwt: { ...jwt, jwt: token } }));
    },
  },
}));
