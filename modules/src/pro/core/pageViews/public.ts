// Apart from the feature's other public parts: tables of routes name these at start-up, and nothing else of it.
export const K_TRACKING_PAGE_VIEW_HOMEPAGE_PRO = 'Pro: Page View - Homepage Pro';
/**
 * The constant's name is free to change, but the text is what gets reported: edit it and the page
 * counts under another name.
 */
export const K_TRACKING_PAGE_VIEW_MARKET_PRO = 'Pro: Page View - Market Pro';
export const K_TRACKING_PAGE_VIEW_TRADE_PRO = 'Pro: Page View - Trade Pro';
export const K_TRACKING_PAGE_VIEW_DISCOVER_PRO = 'Pro: Page View - Discover Pro';
export const K_TRACKING_PAGE_VIEW_WALLET_PRO = 'Pro: Page View - Wallet Pro';
/**
 * Differs from `K_TRACKING_PAGE_VIEW_WALLET_PRO` only by the brackets at its end, so match the
 * whole text, not its beginning.
 */
export const K_TRACKING_PAGE_VIEW_WALLET_PRO_SPOT = 'Pro: Page View - Wallet Pro (Spot)';
export const K_TRACKING_PAGE_VIEW_WALLET_PRO_FUTURES = 'Pro: Page View - Wallet Pro (Futures)';
/**
 * From here on the texts start with 'Pro Futures:', which a filter on 'Pro:' doesn't find.
 */
export const K_TRACKING_PAGE_VIEW_MARKET_PERPS = 'Pro Futures: Page View - Markets';
export const K_TRACKING_PAGE_VIEW_TRADE_PERPS = 'Pro Futures: Page View - Futures';
export const K_TRACKING_PAGE_VIEW_WALLET_OPEN_ORDERS_PERPS = 'Pro Futures: Page View - Open Orders';
export const K_TRACKING_PAGE_VIEW_WALLET_POSITIONS_PERPS = 'Pro Futures: Page View - Positions';
