import { K_LINK_WEB } from 'packages/config/constants';
import { MoneyQueryKeys } from 'packages/network/queryKeys';

export const K_PERPS_PERP_SUFFIX = 'PERP';
export const K_PERPS_SETTLEMENT_ASSET_FALLBACK = 'USDT';
/** Which market a trade page opens when none is named: the first that is live, or else the last. */
export const K_PERPS_TRADE_DEFAULT_SYMBOL = ['BTCUSDT-PERP', 'ETHUSDT-PERP', 'SOLUSDT-PERP'];

// Orders and trades, as the exchange names them.

export const K_PERPS_FILTER_DIRECTION_ALL = 'ALL';
export const K_PERPS_FILTER_DIRECTION_LONG = 'BUY';
export const K_PERPS_FILTER_DIRECTION_SHORT = 'SELL';

// What an order is told to do; several stand in one text, parted by commas.

/** The price that a trigger watches. */
export const K_PERPS_EXEC_INST_MARK = 'MARK';
export const K_PERPS_EXEC_INST_LAST = 'LAST';
/** It never opens a position, and only makes one smaller. */
export const K_PERPS_EXEC_INST_CLOSE = 'CLOSE';
export const K_PERPS_EXEC_INST_POST_ONLY = 'POST_ONLY';

/** Decimals of how far a take profit or a stop loss lies from the price of its order. */
export const K_PERPS_MAX_DP_PERCENTAGE = 2;

export const K_PERPS_ALL_ORDER_STATUS = 'ALL';
export const K_PERPS_PLACED_ORDER_STATUS = 'PLACED';
export const K_PERPS_PARTIALLY_FILLED_ORDER_STATUS = 'PARTIALLY_FILLED';
export const K_PERPS_FILLED_ORDER_STATUS = 'FILLED';
export const K_PERPS_CANCELED_ORDER_STATUS = 'CANCELED';
export const K_PERPS_REJECTED_ORDER_STATUS = 'REJECTED';

export const K_PERPS_TRADE_TYPE_ALL = 'All';
export const K_PERPS_TRADE_TYPE_TRADES = 'Trades';
/** Positions that were taken over when their margin had run out. */
export const K_PERPS_TRADE_TYPE_LIQUIDATION = 'Liquidation';
/** Positions that were cut down because those on the other side could not pay. */
export const K_PERPS_TRADE_TYPE_ADL = 'ADL';
export const K_PERPS_TRADE_TYPE_SETTLEMENT = 'Settlement';

// Histories and their filters.

export const K_DEFAULT_PAIR = 'All';
export const K_DEFAULT_ORDER_TYPE = 'ALL';
export const K_DEFAULT_STATUS = 'ALL';
export const K_DEBOUNCE_TIME_IN_MILLS = 300;

export const K_FILTER_TIME_RANGE_1W = '1W';
export const K_FILTER_TIME_RANGE_1M = '1M';
export const K_FILTER_TIME_RANGE_3M = '3M';
export const K_FILTER_TIME_RANGE_CUSTOM_RANGE = 'CUSTOM';

export const K_FILTER_DIRECTION_OPTIONS = [
  { id: K_PERPS_FILTER_DIRECTION_ALL, title: 'pro.\u200bhistory.\u200bfilter.\u200border_type.all.pill' },
  { id: K_PERPS_FILTER_DIRECTION_LONG, title: 'pro.\u200bhistory.\u200bfilter.\u200border_type.long.pill' },
  { id: K_PERPS_FILTER_DIRECTION_SHORT, title: 'pro.\u200bhistory.\u200bfilter.\u200border_type.short.pill' },
];
export const K_FILTER_TIME_RANGE_OPTIONS = [
  { id: K_FILTER_TIME_RANGE_1W, title: ' pro.history.filter.time_range.1w.pill' },
  { id: K_FILTER_TIME_RANGE_1M, title: ' pro.history.filter.time_range.1m.pill' },
  { id: K_FILTER_TIME_RANGE_3M, title: ' pro.history.send_receive.filter.time_range.3m.pill' },
  { id: K_FILTER_TIME_RANGE_CUSTOM_RANGE, title: ' pro.history.filter.custom_range.pill' },
];
export const K_PERPS_ORDER_STATUSES = [
  { id: K_PERPS_ALL_ORDER_STATUS, title: 'pro.\u200bhistory.\u200ball.value' },
  { id: K_PERPS_FILLED_ORDER_STATUS, title: 'pro.history.filled.status' },
  { id: K_PERPS_PARTIALLY_FILLED_ORDER_STATUS, title: 'pro.history.partially_filled.status' },
  { id: K_PERPS_CANCELED_ORDER_STATUS, title: 'pro.history.canceled.status' },
  { id: K_PERPS_REJECTED_ORDER_STATUS, title: 'pro.history.rejected.status' },
];
export const K_PERPS_TRADE_TYPES = [
  { id: K_PERPS_TRADE_TYPE_ALL, title: 'pro.\u200bhistory.\u200ball.value' },
  { id: K_PERPS_TRADE_TYPE_TRADES, title: 'pro.futures.trades.label' },
  { id: K_PERPS_TRADE_TYPE_LIQUIDATION, title: 'pro.futures.badge.liq_takeover' },
  { id: K_PERPS_TRADE_TYPE_ADL, title: 'pro.futures.badge.auto_deleverage' },
  { id: K_PERPS_TRADE_TYPE_SETTLEMENT, title: 'pro.futures.badge.early_settlement' },
];

export const K_PERPS_TRADE_HISTORY_DATE_FORMAT = 'DD-MM-YYYY HH:mm';
export const K_PERPS_FUNDING_HISTORY_DATE_FORMAT = 'DD-MM-YYYY HH:mm:ss';
export const K_PERPS_INSURANCE_HISTORY_DATE_FORMAT = 'DD-MM-YYYY HH:mm:ss';
export const K_PERPS_HISTORY_DATE_FORMAT = 'DD MMM YYYY';

export const K_OPEN_ORDERS_ROUTE_KEY = 'open-orders';
export const K_ORDER_HISTORY_ROUTE_KEY = 'order-history';
export const K_TRADE_HISTORY_ROUTE_KEY = 'trade-history';
export const K_FUNDING_HISTORY_ROUTE_KEY = 'funding-history';
export const K_FUNDING_RATE_HISTORY_ROUTE_KEY = 'funding-rate-history';
export const K_INSURANCE_HISTORY_ROUTE_KEY = 'insurance-history';

export const K_LIMIT_OPEN_ORDER = 200;
export const K_PERPS_ORDER_HISTORY_LIMIT = 100;
export const K_PERPS_TRADE_HISTORY_LIMIT = 200;
/** Days of realized profit and loss that the futures wallet shows. */
export const K_PERPS_PNL_WALLET_DAYS = 7;

export const K_PERPS_INSTRUMENTS_QUERY_KEY = 'perps-instruments';
export const K_PERPS_TICKERS_QUERY_KEY = 'perps_tickers';
export const {
  K_PERPS_OPEN_ORDERS_QUERY_KEY,
  K_PERPS_OPEN_POSITIONS_QUERY_KEY,
  K_PERPS_POSITIONS_QUERY_KEY,
  K_PERPS_ORDER_HISTORY_QUERY_KEY,
  K_PERPS_TRADE_HISTORY_QUERY_KEY,
} = MoneyQueryKeys;
export const K_PERPS_FUNDING_RATES_QUERY_KEY = 'perps-funding-rates';
export const K_PERPS_INSURANCES_QUERY_KEY = 'perps-insurances';

// Margin. Its usage is a percentage.

export const K_YELLOW_COLOR_MARGIN_THRESHOLD_PERCENT = 50;
export const K_WARNING_MARGIN_THRESHOLD_PERCENT = 75;
export const K_DANGER_MARGIN_THRESHOLD_PERCENT = 85;
export const K_MARGIN_USAGE_TEXT = 'MU';
export const K_MARGIN_USAGE_THIS_POSITION_DP = 0;
/** Counts for a position that names none. */
export const K_DEFAULT_INITIAL_MARGIN_REQUIREMENT = 0.04;

// How figures are written.

export const K_DEFAULT_USDT_DP = 2;
export const K_DEFAULT_PERCENTAGE_DP = 2;
export const K_PERPS_FUNDING_RATE_MULTIPLIER = 100;
/** Turns a fee, a share of the order, into a percentage. */
export const K_PERPS_FEE_MULTIPLIER = 100;
export const K_PERPS_VOLUME_THRESHOLD = 1_000_000;
/** Stands for an amount that can't be worked out. */
export const K_PERPS_UNDEFINED_AMOUNT_PLACEHOLDER = '--';
export const K_DEFAULT_TIME_REMAINING = '00:00:00';

export const K_PERPS_SHARE_CHANNEL_DOWNLOAD = 'DOWNLOAD';
export const K_PERPS_SHARE_FILE_PREFIX = 'dovra_pro_futures_pnl_';

export const K_FLAG_PERPS_ACCESS_EXPERIMENT = 'pro-perpetual-futures';
export const K_FLAG_PERPS_BETA_ACCESS_EXPERIMENT = 'pro-futures-beta';

// The last day on which each was opened.
export const K_STORAGE_PERPS_HOMEPAGE_LAST_OPEN_KEY = 'K_STORAGE_PERPS_HOMEPAGE_LAST_OPEN_KEY';
export const K_STORAGE_PERPS_MARKET_LAST_OPEN_KEY = 'K_STORAGE_PERPS_MARKET_LAST_OPEN_KEY';
export const K_STORAGE_PERPS_MARKET_DETAIL_LAST_OPEN_KEY = 'K_STORAGE_PERPS_MARKET_DETAIL_LAST_OPEN_KEY';

const onOurPages = (path: string) => ({ en: `${K_LINK_WEB}/en/${path}`, id: `${K_LINK_WEB}/${path}` });

export const PERPS_LANDING_PAGE_LINK = onOurPages('pro/futures');
export const K_PERPS_LEVERAGE_LINKS = onOurPages('academy/futures-leverage');
export const K_PERPS_LIQUIDATION_ACADEMY_LINK = onOurPages('academy/futures-liquidation');
export const K_PERPS_MARGIN_LINKS = onOurPages('academy/futures-margin');
export const K_PERPS_MARK_PRICE_LINKS = onOurPages('academy/futures-mark-price');
export const K_PERPS_TPSL_LINK = onOurPages('academy/futures-take-profit-stop-loss');
export const PERPS_FAQ_LINK = onOurPages('faq/futures');
