// What the Pro and futures areas report. The messaging service hears of some of it, and names that in packages/tracking.
export * from './pageViews/public';

/**
 * The texts are what tells events apart in a report: with another text, an event no longer counts
 * together with its earlier ones. A constant declared here also takes precedence over one of the
 * same name from the page views.
 */
export const K_TRACKING_CLICK_SEND_BUTTON_PRO = 'Pro: Click - Send Button';
export const K_TRACKING_CLICK_RECEIVE_BUTTON_PRO = 'Pro: Click - Receive Button';
export const K_TRACKING_CLICK_INITIATE_TRANSFER_BUTTON_PRO = 'Pro: Click - Transfer Button - Spot & Futures';
/**
 * A first trade has a name of its own beside that of trades in general.
 */
export const K_TRACKING_CLICK_PRO_FIRST_TRADE_PRO = 'Pro: First Trade';
export const K_TRACKING_CLICK_PRO_TRADE = 'Pro: Trade';
/**
 * Type and side of the order are part of the name, so four buttons make four events.
 */
export const K_TRACKING_CLICK_PRO_MARKET_BUY_BUTTON = 'Pro: Click Market Buy Button';
export const K_TRACKING_CLICK_PRO_MARKET_SELL_BUTTON = 'Pro: Click Market Sell Button';
export const K_TRACKING_CLICK_PRO_LIMIT_BUY_BUTTON = 'Pro: Click Limit Buy Button';
export const K_TRACKING_CLICK_PRO_LIMIT_SELL_BUTTON = 'Pro: Click Limit Sell Button';
export const K_TRACKING_DOVRA_PAGE_VIEW_PERPS_KYC_MAIN = 'Page View: Perps KYC - Form Page';
/**
 * The same four buttons for futures, kept apart from spot by the prefix "Pro Futures:".
 */
export const K_TRACKING_CLICK_LIMIT_BUY_PERPS = 'Pro Futures: Click - Limit Buy Button';
export const K_TRACKING_CLICK_LIMIT_SELL_PERPS = 'Pro Futures: Click - Limit Sell Button';
export const K_TRACKING_CLICK_MARKET_BUY_PERPS = 'Pro Futures: Click - Market Buy Button';
export const K_TRACKING_CLICK_MARKET_SELL_PERPS = 'Pro Futures: Click - Market Sell Button';
export const K_TRACKING_CLICK_CANCEL_ORDER_PERPS = 'Pro Futures: Click - Cancel Open Order Button';
export const K_TRACKING_CLICK_MARKET_CLOSE_PERPS = 'Pro Futures: Click - Market Close Button';
export const K_TRACKING_CLICK_LIMIT_CLOSE_PERPS = 'Pro Futures: Click - Limit Close Button';
/**
 * Not the spot text with another prefix: spot says "Trade", this says "Trade Executed".
 */
export const K_TRACKING_CLICK_TRADE_PERPS = 'Pro Futures: Trade Executed';
export const K_TRACKING_FIRST_TRADE_PERPS = 'Pro Futures: First Trade';
export const K_TRACKING_PERPS_CLICK_DEMO_STARTED = 'Pro Futures: Demo Started';
export const K_TRACKING_PERPS_CLICK_DEMO_COMPLETED = 'Pro Futures: Demo Completed';
/**
 * One event for each of three spot pages: homepage, markets and trade.
 */
export const K_TRACKING_FIRST_DAY_OPEN_HOMEPAGE_PRO_SPOT = 'First Day Open: Dovra Pro Spot Homepage';
export const K_TRACKING_FIRST_DAY_OPEN_MARKET_PRO_SPOT = 'First Day Open: Dovra Pro Spot Markets Page';
export const K_TRACKING_FIRST_DAY_OPEN_TRADE_PRO_SPOT = 'First Day Open: Dovra Pro Spot Trade Page';
