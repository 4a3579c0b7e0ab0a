export { BrowserLink } from './BrowserLink';
export { isOnDomain } from './isOnDomain';
export { EXCHANGE_WEB_DOMAIN, exchangePages, openWebViewScreen } from './openWebViewScreen';
