// What the analytics hear of the market of tokens.
export const K_TRACKING_DOVRA_PAGE_VIEW_WEB3_MARKET_SCREENER_SCREEN_TRENDING =
  'Page View - Web3 Market Screener Trending';
/**
 * W3WTokensScreen finds this and the trending one by the index of the tab, so it is sent when the
 * watchlist comes into view, not just when the screen opens.
 */
export const K_TRACKING_DOVRA_PAGE_VIEW_WEB3_MARKET_SCREENER_SCREEN_WATCHLIST =
  'Page View - Web3 Market Screener Watchlist';
/**
 * The name doesn't say which tab was scrolled: W3WTokensScreen attaches it while trending is open,
 * and leaves the watchlist out.
 */
export const K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SCROLL = 'Web3 - Market Screener Scroll';
export const K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_CLICK_SORT_BY_MARKET_CAP =
  'Web3 - Market Screener Click Sort by Market Cap';
export const K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SEARCH_SEARCHING = 'Web3 - Market Screener Search';
export const K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SEARCH_CLICK_HISTORY_PILL =
  'Web3 - Market Screener Search Click History';

/** Networks are chosen on two pages. */
export const networkEvents = {
  trending: {
    opened: 'Web3 - Market Screener Click Filter Network',
    chosen: 'Web3 - Market Screener Click Choose Network',
  },
  search: {
    opened: 'Web3 - Market Screener Search Click Filter Network',
    chosen: 'Web3 - Market Screener Search Click Choose Network',
  },
};
