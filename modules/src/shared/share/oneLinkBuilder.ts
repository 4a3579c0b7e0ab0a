import { K_APPSFLYER_ONELINK_BASE_URL, K_APPSFLYER_ONELINK_BRANDED_BASE_URL } from 'packages/config/constants';
import { appsflyerUtils } from 'packages/tracking';

type LinkOptions = Partial<Parameters<typeof appsflyerUtils.oneLinkBuilder>[0]>;

/** A short web address of ours behind which an app link lies. */
export async function oneLinkBuilder(options: LinkOptions): Promise<string> {
  const link = await appsflyerUtils.oneLinkBuilder({ channel: 'app-share', ...options });
  return K_APPSFLYER_ONELINK_BASE_URL
    ? link.replace(K_APPSFLYER_ONELINK_BASE_URL, K_APPSFLYER_ONELINK_BRANDED_BASE_URL)
    : link;
}
