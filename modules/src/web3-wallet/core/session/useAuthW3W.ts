import { useAuth } from 'packages/auth';
import { useW3WStore } from '../useW3WStore';

/** Who is signed in, and which wallet of theirs is in use. */
export function useAuthW3W() {
  const { isLoggedIn, user } = useAuth();
  const walletID = useW3WStore(({ W3WID }) => W3WID.walletID);
  return { isW3WAuthenticated: isLoggedIn && walletID !== '', user, walletID };
}
