// Ids of the trade page, as test id and as label. "$index" and the like are filled in where they are used.

export const TRADE_HEADER_TEST_LABELS = {
  BTN_DRAWER: 'btn-market-side',
  BTN_MENU: 'btn-trade-menu',
  LBL_PRICE: 'lbl-price-bbo',
  LBL_PRICE_HIGHEST: 'lbl-price-highest',
  LBL_PRICE_LOWEST: 'lbl-price-lowest',
  LBL_PRICE_PERCENTAGE: 'lbl-price-percentage',
  LBL_VOLUME_BASE: 'lbl-price-volume-base',
  LBL_VOLUME_QUOTE: 'lbl-price-volume-quote',
};
/**
 * These are fixed strings without placeholders. BTN_HISTORY is the one value that lacks the
 * "btn-market-" prefix, so the ids cannot be found by that prefix alone.
 */
export const TRADE_TABS_TEST_LABELS = {
  BTN_HISTORY: 'btn-history',
  BTN_MARKET_ASSETS: 'btn-market-assets',
  BTN_MARKET_CHART: 'btn-market-chart',
  BTN_MARKET_COLLAPSE: 'btn-market-collapse',
  BTN_MARKET_DEPTH: 'btn-market-depth',
  BTN_MARKET_INFO: 'btn-market-info',
  BTN_MARKET_TRADES: 'btn-market-trades',
  BTN_OPEN_ORDERS: 'btn-market-open-orders',
};
/**
 * One template and not an object: a timeframe written as "1h" makes it "btn-1h".
 */
export const TRADE_CHART_TIMEFRAME_TEST_LABELS = 'btn-$timeframe';
/**
 * The four ids of a row share its index; for index 0 the price is "lbl-trade-price-0".
 */
export const TRADE_LATEST_TRADE_TEST_LABELS = {
  LBL_TRADE_AMOUNT: 'lbl-trade-amount-$index',
  LBL_TRADE_PRICE: 'lbl-trade-price-$index',
  LBL_TRADE_SIDE: 'lbl-trade-side-$index',
  LBL_TRADE_TIME: 'lbl-trade-time-$index',
};
export const TRADE_ABOUT_ASSET_TEST_LABELS = {
  LBL_INFO_BODY: 'lbl-info-body',
  LBL_INFO_TITLE: 'lbl-info-title',
  LINK_INFO_WEBSITE: 'link-info-website',
};
/**
 * Mixes fixed ids with templates. BTN_ORDER_TIC and BTN_ORDER_TYPE both begin with "btn-order-",
 * so the values filled into them must differ from each other to keep the ids apart.
 */
export const TRADE_FORM_TEST_LABELS = {
  BTN_AMOUNT_PERCENTAGE: 'btn-amount-$percentage',
  BTN_CHANGE_ORDER_TYPE: 'btn-change-ordertype',
  BTN_CHANGE_TIC: 'btn-change-tic',
  BTN_DECREMENT_PRICE: 'btn-minus',
  BTN_INCREMENT_PRICE: 'btn-plus',
  BTN_ORDER_TIC: 'btn-order-$tic',
  BTN_ORDER_TYPE: 'btn-order-$type',
  BTN_PLACE_ORDER: 'btn-place-order',
  BTN_SWITCH_BUY: 'btn-switch-buy',
  BTN_SWITCH_SELL: 'btn-switch-sell',
  BTN_TOPUP: 'btn-topup',
  ET_TRADE_AMOUNT: 'et-trade-amount',
  ET_TRADE_PRICE: 'et-trade-price',
  ET_TRADE_TOTAL: 'et-trade-total',
  LBL_AVAILABLE_AMOUNT: 'lbl-available-amount',
  RB_POSTONLY: 'rb-postonly',
};
/**
 * Asks and bids have prefixes of their own, so the same index may occur on both sides at once.
 * LBL_LATEST_TRADE is "lbl-bbo", not the header's "lbl-price-bbo".
 */
export const TRADE_ORDERBOOK_TEST_LABELS = {
  LBL_ASK_AMOUNT: 'lbl-ask-amount-$index',
  LBL_ASK_PRICE: 'lbl-ask-price-$index',
  LBL_BID_AMOUNT: 'lbl-bid-amount-$index',
  LBL_BID_PRICE: 'lbl-bid-price-$index',
  LBL_LATEST_TRADE: 'lbl-bbo',
};
/**
 * A numeric index keeps the single cancel button, such as "btn-cancel-0", distinct from
 * "btn-cancel-all".
 */
export const TRADE_OPEN_ORDER_TEST_LABELS = {
  BTN_CANCEL: 'btn-cancel-$index',
  BTN_CANCEL_ALL: 'btn-cancel-all',
  LBL_AMOUNT_FILL: 'lbl-oo-amount-fill-$index',
  LBL_AMOUNT_TOTAL: 'lbl-oo-amount-total-$index',
  LBL_PERCENTAGE: 'lbl-oo-percentage-$index',
  LBL_PRICE: 'lbl-oo-price-$index',
  LBL_TIME: 'lbl-oo-time-$index',
  LBL_TYPE: 'lbl-oo-type-$index',
};
/**
 * This id and those after it are complete as they stand, with nothing to fill in.
 */
export const TRADE_SEARCH_ASSET_TEST_LABEL = 'et-search-asset';
export const TRADE_TOGGLE_SHOW_ALL_TEST_LABEL = 'btn-toggle-showall';
export const TRADE_TRANSFER_TEST_LABEL = 'btn-transfer';
export const TRADE_RECEIVE_TEST_LABEL = 'btn-receive';
export const TRADE_FEES_TEST_LABEL = 'btn-trading-fees';
