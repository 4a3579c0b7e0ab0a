import { useAuth } from 'packages/auth';
import { lazy } from 'packages/navigation/lazy';
import type { ComponentType, ReactNode } from 'react';

const RegisterScreen = lazy(() => import('./signIn/RegisterScreen'));

type Props = { children: ReactNode; GuardView?: ComponentType | null };

/** Its children for a signed-in customer; a guest sees the sign-up page, another view, or nothing. */
export function AuthGuard({ children, GuardView = RegisterScreen }: Props) {
  const { isLoggedIn } = useAuth();
  if (isLoggedIn) return children;
  return GuardView ? <GuardView /> : null;
}

/** A screen that needs an account. After a log-in the same route shows its content; it reads its parameters by hooks. */
export function withAuthGuard(Component: ComponentType, GuardView?: ComponentType | null): ComponentType {
  return function GuardedScreen() {
    return (
      <AuthGuard GuardView={GuardView}>
        <Component />
      </AuthGuard>
    );
  };
}
