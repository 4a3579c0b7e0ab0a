import { K_LINK_WEB, type LinkByLanguage } from 'packages/config/constants';

/** How much time one candle of a chart stands for at first: a quarter of an hour. */
export const K_PRO_DEFAULT_TIMEFRAME = '15';
export const K_STORAGE_CHART_TIMEFRAME_KEY = 'K_STORAGE_CHART_TIMEFRAME_KEY';

/** How long the news of a stream is collected before screens hear of it. */
export const K_PRO_WEBSOCKET_DEFAULT_THROTTLE_TIME = 1000;

/** The rupiah, as the exchange names it among assets and in pairs. */
export const K_MARKET_PAIR_IDRT = 'IDR';
export const K_MARKET_PAIR_USDT = 'USDT';
/** What follows the coin in a pair against rupiah. */
export const PRO_IDR_QUOTE = `-${K_MARKET_PAIR_IDRT}`;
/** The pair that tells what a USDT is worth. */
export const K_USDT_SYMBOL_PAIR = `${K_MARKET_PAIR_USDT}${PRO_IDR_QUOTE}`;
/** The markets that stand out on top, each with a chart. */
export const HIGHLIGHTED_TRADING_PAIRS = ['BTC', 'ETH', 'SOL', 'BNB', 'XRP', 'DVQ'].map((coin) => coin + PRO_IDR_QUOTE);

export const K_DEFAULT_ASSET_RUPIAH_DP = 2;
/** From here on a rupiah price has that many decimals; below it those of its market. */
export const K_DEFAULT_THRESHOLD_RUPIAH_VALUE_TO_HAVE_DECIMAL = 1000;
export const K_DEFAULT_THRESHOLD_RUPIAH_VALUE_TO_HAVE_DECIMAL_ON_WALLET = 1;

// Orders, as the exchange names them.

export const K_ORDER_SIDE_BUY = 'BUY';
export const K_ORDER_SIDE_SELL = 'SELL';
export const K_ORDER_TYPE_LIMIT = 'LIMIT';
export const K_ORDER_TYPE_MARKET = 'MARKET';
export const K_OPEN_ORDER_STATUS_PLACED = 'PLACED';
export const K_OPEN_ORDER_STATUS_PARTIALLY_FILLED = 'PARTIALLY_FILLED';
export const K_OPEN_ORDER_STATUS_FILLED = 'FILLED';
export const K_OPEN_ORDER_STATUS_CANCELED = 'CANCELED';
export const K_OPEN_ORDER_STATUS_REJECTED = 'REJECTED';

// Market lists.

/** The tabs of all market lists. A link, a stored choice and `proEvent` name them by these texts. */
export const K_WATCHLIST_TAB_KEY = 'watchlist';
export const K_SPOT_TAB_KEY = 'spot';
export const K_PERPS_TAB_KEY = 'futures';
export const K_MARKET_TABS_LENGTH = 3;

export const K_STORAGE_HOME_MARKET_DEFAULT_TAB_KEY = 'K_STORAGE_HOME_MARKET_DEFAULT_TAB_KEY';
export const K_STORAGE_MARKET_DEFAULT_TAB_KEY = 'K_STORAGE_MARKET_DEFAULT_TAB_KEY';
export const K_STORAGE_SPOT_LAST_OPEN_HOMEPAGE_KEY = 'K_STORAGE_SPOT_LAST_OPEN_HOMEPAGE_KEY';
export const K_STORAGE_SPOT_LAST_OPEN_MARKET_KEY = 'K_STORAGE_SPOT_LAST_OPEN_MARKET_KEY';

/** How much of the window the market drawer covers. */
export const K_DRAWER_SIZE = 0.85;
export const K_ASSET_LOGO_SIZE = 32;
export const K_ASSET_LOGO_SIZE_SMALL = 24;

// What screens tell each other through `proEvent`.

export const K_HIDE_TAB_EVENT = 'K_HIDE_TAB_EVENT';
export const K_REVEAL_TAB_EVENT = 'K_REVEAL_TAB_EVENT';
export const K_TRADE_CHANGE_MARKET = 'K_TRADE_CHANGE_MARKET';

/** Parts of the Pro wallet, for the parameters of its page and for `proEvent`. */
export const K_WALLET_OVERVIEW_MODE = 'OVERVIEW';
export const K_PERPS_WALLET_SPOT_MODE = 'SPOT';
export const K_PERPS_WALLET_OPEN_ORDER_MODE = 'PERPS-OPEN-ORDER';
export const K_PERPS_WALLET_OPEN_POSITION_MODE = 'PERPS-OPEN-POSITION';

// Places of announcements.

export const K_APP_ANNOUNCEMENT_PRO_HOME_SCREEN = 'PRO_HOME_SCREEN';
export const K_APP_ANNOUNCEMENT_PRO_MARKET_SCREEN = 'PRO_MARKET_SCREEN';
export const K_APP_ANNOUNCEMENT_PRO_WALLET_SCREEN = 'PRO_WALLET_SCREEN';

const onOurSite = (en: string, id: string): LinkByLanguage => ({
  en: `${K_LINK_WEB}/en/${en}`,
  id: `${K_LINK_WEB}/${id}`,
});

export const PRO_TERMS_CONDITIONS_LINK = onOurSite('pages/pro-terms-and-conditions', 'pages/pro-syarat-dan-ketentuan');
export const PRO_PRIVACY_POLICY_LINK = onOurSite('pages/pro-privacy-policy', 'pages/pro-kebijakan-privasi');
