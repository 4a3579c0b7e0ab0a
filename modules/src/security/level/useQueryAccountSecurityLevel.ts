import { useAuth, useKYC } from 'packages/auth';
import {
  isUserMFAEnabled,
  SECURITY_LEVEL_1_OTP,
  SECURITY_LEVEL_2_GAUTH,
  SECURITY_LEVEL_MAX_MFA,
} from 'packages/auth/user';
import { useIsMFAEnabled } from 'packages/network';

/** How well the account is protected, from 0 to 3. */
export function useQueryAccountSecurityLevel(): number {
  const { isLoggedIn, user } = useAuth();
  const { hasKYC } = useKYC();
  const isMFAOffered = useIsMFAEnabled();
  if (isMFAOffered && isUserMFAEnabled(user)) return SECURITY_LEVEL_MAX_MFA;
  if (user?.gauth?.enabled) return SECURITY_LEVEL_2_GAUTH;
  return hasKYC || isLoggedIn ? SECURITY_LEVEL_1_OTP : 0;
}
