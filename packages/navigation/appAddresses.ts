import {
  K_APPSFLYER_ONELINK_BASE_URL,
  K_APPSFLYER_ONELINK_BRANDED_BASE_URL,
  K_LINK_PREFIX_HOSTS,
} from 'packages/config/constants';
import { isAppsflyerLink } from './isAppsflyerLink';
import { APP_SCHEME } from './links';

/** What the addresses that open in this app begin with. */
export const appAddresses = [
  APP_SCHEME,
  ...K_LINK_PREFIX_HOSTS.flatMap((host: string) => [`http://${host}/`, `https://${host}/`]),
  K_APPSFLYER_ONELINK_BRANDED_BASE_URL,
  K_APPSFLYER_ONELINK_BASE_URL,
].filter((beginning) => beginning !== '');

/** Whether an address that launches the app chooses its first screen. */
export const opensInApp = (address: string) =>
  !isAppsflyerLink(address) && appAddresses.some((beginning) => address.startsWith(beginning));
