import {
  K_APPSFLYER_ONELINK_BASE_URL,
  K_APPSFLYER_ONELINK_BRANDED_BASE_URL,
  K_REFERRAL_FALLBACK_LINK,
} from 'packages/config/constants';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { appsflyerUtils } from 'packages/tracking';
import { useQueryDovraUsernameMe } from 'packages/username';
import { useEffect, useState } from 'react';

type LinkOptions = Partial<Parameters<typeof appsflyerUtils.oneLinkBuilder>[0]>;

const FAILED = '[Referral] Failed generate dynamic link';

/** A short web address of ours behind which an app link lies. */
export async function oneLinkBuilder(options: LinkOptions): Promise<string> {
  const link = await appsflyerUtils.oneLinkBuilder({ channel: 'app-share', ...options });
  return K_APPSFLYER_ONELINK_BASE_URL
    ? link.replace(K_APPSFLYER_ONELINK_BASE_URL, K_APPSFLYER_ONELINK_BRANDED_BASE_URL)
    : link;
}

/** The link by which friends come to the place where they enter this customer's code. */
export function useReferralV2Link(): string {
  const refCode = useQueryDovraUsernameMe().data?.data.payload?.username;
  const [link, setLink] = useState<string>();

  useEffect(() => {
    if (!refCode) return;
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
