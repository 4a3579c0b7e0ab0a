import { getAppVersion } from 'packages/auth/user';
import coerce from 'semver/functions/coerce';
import satisfies from 'semver/functions/satisfies';

/** Whether the exchange means this version of the app with a range such as ">=3.40.0". An empty range means none. */
export function isRunningVersionIn(range: string | undefined): boolean {
  const version = coerce(getAppVersion());
  return Boolean(range && version && satisfies(version, range));
}
