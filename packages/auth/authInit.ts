import { AuthActions } from './AuthActions';
import { useAuthBoundStore } from './useAuthBoundStore';

/** Start-up calls it before anything can lock the app. */
export function authInit(): void {
  AuthActions.registerLockFunctions([
    {
      id: 'auth-bound-store-reset',
      execute() {
        const { auth, jwt } = useAuthBoundStore.getState();
        // A token without a customer belongs to a log-in that is still under way.
        if (!auth.user) return;
        auth.setUser(undefined);
        jwt.setJwt('');
      },
    },
  ]);
}
