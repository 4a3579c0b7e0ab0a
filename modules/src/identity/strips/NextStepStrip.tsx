import { useAuth } from 'packages/auth';
import { KYCBanner } from './KYCBanner';
import { SignupBanner } from './SignupBanner';

/** What a guest or a new customer can do next, at the foot of a tab. */
export function NextStepStrip(props: { fromScreen: string }) {
  const { isLoggedIn } = useAuth();
  return isLoggedIn ? <KYCBanner {...props} /> : <SignupBanner {...props} />;
}
