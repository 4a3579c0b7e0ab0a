import { VerifyEmailTouchableGuard } from 'modules/identity/public';
import { useAuth } from 'packages/auth';
import type { ReactNode } from 'react';

/** A row that a guest cannot use yet: a press invites them to sign in. */
export function VerifyEmailGuard({ children }: { children: ReactNode }) {
  const { isLoggedIn } = useAuth();
  return isLoggedIn ? children : <VerifyEmailTouchableGuard>{children}</VerifyEmailTouchableGuard>;
}
