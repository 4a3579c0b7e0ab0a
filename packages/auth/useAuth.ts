import { useShallow } from 'zustand/react/shallow';
import { type SignIn, useAuthBoundStore } from './useAuthBoundStore';

const select = ({ auth: { isLoggedIn, user } }: SignIn) => ({ isLoggedIn, user });

/** Who is signed in. The pair changes only with one of its two values. */
export const useAuth = () => useAuthBoundStore(useShallow(select));
