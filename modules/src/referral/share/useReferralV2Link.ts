/*
 * Builds the invitation link once the username is known and returns the fallback link until then,
 * or when building fails, so callers can share or encode the result at any time.
 */
import { oneLinkBuilder } from 'modules/shared/share/oneLinkBuilder';
import { K_REFERRAL_FALLBACK_LINK } from 'packages/config/constants';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { useQueryDovraUsernameMe } from 'packages/username';
import { useEffect, useState } from 'react';

const FAILED = '[Referral] Failed generate dynamic link';

/** The link by which friends come to the place where they enter this customer's code. */
export function useReferralV2Link(): string {
  const refCode = useQueryDovraUsernameMe().data?.data.payload?.username;
  const [link, setLink] = useState<string>();

  useEffect(() => {
    if (!refCode) return;
    // Each effect run has its own flag. Cleanup clears it, so a link that arrives after unmounting
    // or a changed refCode is dropped.
    let isMounted = true;
    oneLinkBuilder({ deeplink: 'dovra://referral/input-code' }).then(
      (built) => isMounted && setLink(built),
      (error) => {
        errorMonitor.addBreadcrumb({ category: 'feature', level: 'info', message: FAILED, data: { error, refCode } });
        errorMonitor.captureException(FAILED);
      },
    );
    return () => {
      isMounted = false;
    };
  }, [refCode]);

  return link || K_REFERRAL_FALLBACK_LINK;
}
