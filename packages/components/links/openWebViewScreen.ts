import { NavigationService } from 'packages/navigation/checkedNavigationService';
import { BrowserLink, type BrowserLinkConfig, openPage } from './BrowserLink';

/** Our own web site. A build without this setting trusts no site. */
export const EXCHANGE_WEB_DOMAIN = process.env.EXPO_PUBLIC_WEB_DOMAIN ?? '';

/** How the app opens web pages; start-up hands the same to `BrowserLink`. */
export const exchangePages: BrowserLinkConfig = {
  trustedDomains: [EXCHANGE_WEB_DOMAIN],
  webViewHandler: ({ url, ...page }) => NavigationService.push('WebViewScreen', { link: url, ...page }),
};

/** Opens a web page: ours inside the app, any other in the system's browser view. */
export const openWebViewScreen = (link: string, title?: string): Promise<void> => openPage(link, title, exchangePages);

export default { open: BrowserLink.open };
