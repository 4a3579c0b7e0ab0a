import { useAuth } from 'packages/auth';
import { lazy } from 'packages/navigation/lazy';
import { type ComponentType, Suspense } from 'react';

const RegisterScreen = lazy(() => import('./screens/RegisterScreen'));

/**
 * A screen for signed-in customers only: in its place a guest sees the sign-up page, and after the log-in the same route
 * shows its content. The screen reads its route and parameters through hooks.
 */
export function withAuthGuard(Component: ComponentType, GuardView: ComponentType = RegisterScreen): ComponentType {
  return function GuardedScreen() {
    const { isLoggedIn } = useAuth();
    return <Suspense>{isLoggedIn ? <Component /> : <GuardView />}</Suspense>;
  };
}
