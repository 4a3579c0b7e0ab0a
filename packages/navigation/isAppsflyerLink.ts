import { K_APPSFLYER_ONELINK_BASE_URL, K_APPSFLYER_ONELINK_BRANDED_BASE_URL } from 'packages/config/constants';

/** Whether the attribution service tells later what an address stands for. */
export const isAppsflyerLink = (url: string) =>
  [K_APPSFLYER_ONELINK_BRANDED_BASE_URL, K_APPSFLYER_ONELINK_BASE_URL].some(
    (base) => base !== '' && url.startsWith(base),
  );
