import { getAppVersion, MFA_FEATURE_MIN_APP_VERSION } from 'packages/auth/user';
import { useQueryExperiment } from 'packages/experiments/useQueryExperiment';
import coerce from 'semver/functions/coerce';
import satisfies from 'semver/functions/satisfies';

/** Whether the authenticator's code and a one-time code may be asked for on one screen. */
export function useIsMFAEnabled(): boolean {
  const { data } = useQueryExperiment('user-mfa-v3-42-0');
  const version = coerce(getAppVersion());
  return version !== null && satisfies(version, MFA_FEATURE_MIN_APP_VERSION) && data?.value === 'on';
}
