import { useAuth } from 'packages/auth';
import {
  isUserMFAEnabled,
  SECURITY_LEVEL_1_OTP,
  SECURITY_LEVEL_2_GAUTH,
  SECURITY_LEVEL_MAX_MFA,
} from 'packages/auth/user';
import { useIsMFAEnabled } from 'packages/network';

/** How well the account is protected, from 1 to 3; 0 for guests, and as long as it is not known. */
export function useQueryAccountSecurityLevel(): number {
  const { isLoggedIn, user } = useAuth();
  const isMFAOffered = useIsMFAEnabled();
  if (!isLoggedIn || !user?.gauth) return 0;
  if (isMFAOffered && isUserMFAEnabled(user)) return SECURITY_LEVEL_MAX_MFA;
  return user.gauth.enabled ? SECURITY_LEVEL_2_GAUTH : SECURITY_LEVEL_1_OTP;
}
