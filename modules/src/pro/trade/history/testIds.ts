/** Tabs of the two history pages, as links and parameters name them. */
export const K_PRO_HISTORY_TAB = {
  openOrders: 'open-orders',
  orderHistory: 'order-history',
  tradingHistory: 'trading-history',
  sendReceive: 'send-receive',
  transfer: 'transfer',
} as const;

// Ids of the histories. "$index" is filled in with the place of a row, from 0.

export const HISTORY_TABS_TEST_LABELS = {
  BTN_TAB_OPENORDER: 'btn-tab-openorder',
  BTN_TAB_ORDERHISTORY: 'btn-tab-orderhistory',
  BTN_TAB_TRADEHISTORY: 'btn-tab-tradehistory',
  BTN_TAB_SEND_RECEIVE_HISTORY: 'btn-sendreceive',
  BTN_TAB_TRANSFER_HISTORY: 'btn-transfer',
};
/**
 * "$index" has to be replaced before use: the amount in the third row is
 * "txt-orderhistory-amount-2". Whoever looks an element up needs the very same text, so a change
 * here has to be made there as well.
 */
export const ORDER_HISTORY_TEST_LABELS = {
  BTN_FILTER: 'btn-filter',
  BTN_SWITCH: 'btn-switch',
  LIST_ORDERHISTORY: 'list-orderhistory-$index',
  TXT_ORDERHISTORY_AMOUNT: 'txt-orderhistory-amount-$index',
  TXT_ORDERHISTORY_AMOUNT_TOTAL: 'txt-orderhistory-amount-total-$index',
  TXT_ORDERHISTORY_DATE: 'txt-orderhistory-date-$index',
  TXT_ORDERHISTORY_PAIR: 'txt-orderhistory-pairing-$index',
  TXT_ORDERHISTORY_PRICE: 'txt-orderhistory-price-$index',
  TXT_ORDERHISTORY_STATUS: 'txt-orderhistory-status-$index',
  TXT_ORDERHISTORY_TYPE: 'txt-orderhistory-type-$index',
};
/**
 * Filled in like the ids of orders: the first row is "list-tradehistory-0" and its fee
 * "txt-tradehistory-fee-0". Two lists on one screen that both count from 0 would share these ids.
 */
export const TRADE_HISTORY_TEST_LABELS = {
  LIST_INDEX: 'list-tradehistory-$index',
  TXT_PAIRING: 'txt-tradehistory-pairing-$index',
  TXT_DATE: 'txt-tradehistory-date-$index',
  TXT_AMOUNT: 'txt-tradehistory-amount-$index',
  TXT_TOTAL: 'txt-tradehistory-total-$index',
  TXT_PRICE: 'txt-tradehistory-price-$index',
  TXT_FEE: 'txt-tradehistory-fee-$index',
};
/**
 * Shared by the parts of the filter pages: the ranges and day fields, the pills for sides, and the
 * buttons below the form. "btn-filter" is also an id of the order history, so that text alone
 * doesn't tell the two apart. BTN_ALL and BTN_FILTER_ALL do differ in their texts.
 */
export const HISTORY_FILTER_TEST_LABELS = {
  BTN_1W: 'btn-1w',
  BTN_1M: 'btn-1m',
  BTN_3M: 'btn-3m',
  BTN_CUSTOM_RANGE: 'btn-custom-range',
  BTN_START_DATE: 'btn-start-date',
  BTN_END_DATE: 'btn-end-date',
  BTN_ALL: 'btn-all',
  BTN_BUY: 'btn-buy',
  BTN_SELL: 'btn-sell',
  BTN_FILTER: 'btn-filter',
  BTN_FILTER_ALL: 'btn-filter-all',
  BTN_SEND: 'btn-filter-send',
  BTN_RECEIVE: 'btn-filter-receive',
  BTN_TRANSFER_FROM: 'btn-filter-tffrom',
  BTN_TRANSFER_TO: 'btn-filter-tfto',
  BTN_SELECT_STATUS: 'btn-select-status',
  BTN_RESET: 'btn-reset',
  BTN_APPLY: 'btn-apply',
};
/**
 * Fixed texts are for elements that occur once, functions for those that repeat or vary.
 * "btn-copy" is the same text as among the transfer ids.
 */
export const SEND_RECEIVE_HISTORY_TEST_LABELS = {
  BTN_COPY: 'btn-copy',
  BTN_HELP: 'btn-sendreceive-needhelp',
  LINK_CHECK_SOLUTION: 'link-check-solution',
  LINK_SEND_RECEIVE_EXPLORER: 'link-sendreceive-explorer',
  TXT_SEND_RECEIVE_AMOUNT: 'txt-sendreceive-amount',
  TXT_SEND_RECEIVE_ASSET: 'txt-sendreceive-aset',
  TXT_SEND_RECEIVE_BLOCKCHAINFEE: 'txt-sendreceive-blockchainfee',
  TXT_SEND_RECEIVE_BLOCKCONFIRM: 'txt-sendreceive-blockconfirm',
  TXT_SEND_RECEIVE_DATE: 'txt-sendreceive-date',
  TXT_SEND_RECEIVE_NETWORK: 'txt-sendreceive-network',
  TXT_SEND_RECEIVE_TOTAL: 'txt-sendreceive-total',
  TXT_SEND_RECEIVE_TRXID: 'txt-sendreceive-trxid',
  TXT_SEND_RECEIVE_TYPE: 'txt-sendreceive-type',
  // The functions put the index in themselves, so there is no "$index" to replace: 0 gives
  // "list-sendreceive-0". The ids of the cells begin with the same "list-sendreceive-", so a
  // search by that prefix finds more than rows.
  listSendReceive: (index: number) => `list-sendreceive-${index}`,
  // The index has to be the one given to the row, so that a cell can be found from its row: row 2
  // has its amount in "list-sendreceive-amount-2".
  listSendReceiveAmount: (index: number) => `list-sendreceive-amount-${index}`,
  listSendReceiveDate: (index: number) => `list-sendreceive-date-${index}`,
  listSendReceiveStatus: (index: number) => `list-sendreceive-status-${index}`,
  listSendReceiveToken: (index: number) => `list-sendreceive-token-${index}`,
  listSendReceiveType: (index: number) => `list-sendreceive-type-${index}`,
  // The target goes in unchanged. "amount" would give the same text as TXT_SEND_RECEIVE_AMOUNT, so
  // a target has to differ from the endings used above.
  txtSendReceiveTarget: (target: string) => `txt-sendreceive-${target}`,
};
/**
 * These texts shorten "transfer" to "tf", so they can't be derived from the send and receive ids
 * by swapping one word.
 */
export const TRANSFER_HISTORY_TEST_LABELS = {
  BTN_COPY: 'btn-copy',
  TXT_TRANSFER_AMOUNT: 'txt-tf-amount',
  TXT_TRANSFER_ASSET: 'txt-tf-aset',
  TXT_TRANSFER_DATE: 'txt-tf-date',
  TXT_TRANSFER_TRXID: 'txt-tf-trxid',
  TXT_TRANSFER_TYPE: 'txt-tf-type',
  // Index 0 gives "list-tf-0"; as above, the cells of a row share its prefix and have to get its
  // index.
  listTransfer: (index: number) => `list-tf-${index}`,
  listTransferAmount: (index: number) => `list-tf-amount-${index}`,
  listTransferDate: (index: number) => `list-tf-date-${index}`,
  listTransferType: (index: number) => `list-tf-type-${index}`,
};
