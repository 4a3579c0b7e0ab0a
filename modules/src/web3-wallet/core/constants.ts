import type { W3WBlockchain } from './records';

/** The families of chains, as the exchange names them. */
export const ChainType = { evm: 'evm', solana: 'solana' } as const;
export type ChainType = (typeof ChainType)[keyof typeof ChainType];

/** Whose transactions can be taken back while they wait. */
export const K_W3W_CANCELLABLE_CHAIN_TYPES: readonly string[] = [ChainType.evm];

/** What a transfer moves. */
export const W3WTransactionType = { token: 'token', nft: 'nft' } as const;
export type W3WTransactionType = (typeof W3WTransactionType)[keyof typeof W3WTransactionType];

/** By what the history can be filtered. */
export const HistoryTransactionType = {
  all: 'all',
  send: 'send',
  receive: 'receive',
  swap: 'swap',
  contract_call: 'contract_call',
} as const;
export type HistoryTransactionType = (typeof HistoryTransactionType)[keyof typeof HistoryTransactionType];

/** What a picker of networks hands over; its record of a chain may be a short one. */
export type W3WNetworkChoice = Pick<W3WBlockchain, 'id' | 'name' | 'image_url'>;
/** Stands for all networks: a filter by its empty id or name leaves everything in. */
export const K_ALL_NETWORK_ITEM: W3WNetworkChoice = { id: '', name: '' };

/** Stands in every wallet. */
export const K_TOKEN_STATE_PINNED = 'PINNED';
export const NFTCollectionState = { verified: 'VERIFIED' } as const;
/** The media service could make no picture of it. */
export const NFTMediaStatus = { error: 'ERROR' } as const;
export const NFTImageType = {
  imageBase64: 'IMAGE_BASE64',
  imageHigh: 'IMAGE_HIGH',
  imageMedium: 'IMAGE_MEDIUM',
  imageLow: 'IMAGE_LOW',
} as const;

/** By what the market of tokens can be sorted. */
export const ScreenerFilterSortBy = { volume: 'volume', marketCap: 'market_cap', priceChange: 'price_change' } as const;
export type ScreenerFilterSortBy = (typeof ScreenerFilterSortBy)[keyof typeof ScreenerFilterSortBy];
export const ScreenerFilterSortType = { desc: 'desc', asc: 'asc' } as const;
export type ScreenerFilterSortType = (typeof ScreenerFilterSortType)[keyof typeof ScreenerFilterSortType];
/** The most tokens that the exchange keeps in a customer's watchlist. */
export const K_SCREENER_WATCHLIST_MAX = 50;

/** Where a token was found, for the analytics. */
export const W3WFunnelSource = {
  MarketScreenerTrending: 'MarketScreenerTrending',
  MarketScreenerSearch: 'MarketScreenerSearch',
} as const;
export type W3WFunnelSource = (typeof W3WFunnelSource)[keyof typeof W3WFunnelSource];

/** Time frames of a token's chart: asked for by these names. */
export const TimeframeChart = {
  ONE_HOUR: '1H',
  ONE_DAY: '1D',
  ONE_WEEK: '1W',
  ONE_MONTH: '1M',
  ONE_YEAR: '1Y',
} as const;
export type TimeframeChart = (typeof TimeframeChart)[keyof typeof TimeframeChart];
export const K_TOKEN_DETAIL_TIMEFRAME_CHART = Object.values(TimeframeChart);

/** Stands for a chain's own coin where a swap is asked for by the addresses of contracts. */
export const K_SWAP_DEEPLINK_NATIVE_TOKEN_CONTRACT_ADDRESS = 'native';

/** When a wallet was made on this phone. */
export const K_STORAGE_WEB3_WALLET_CREATED_DATE = 'WEB3_WALLET_CREATED_DATE';
/** The page on which the exchange's coins are moved to the web3 wallet was opened here. */
export const K_STORAGE_WEB3_HAS_OPENED_TOPUP_SCREEN = 'WEB3_HAS_OPENED_TOPUP_SCREEN';
/** The notice about networks on the page of the customer's own addresses was closed here. */
export const K_STORAGE_WEB3_HAS_CLOSED_RECEIVE_NETWORK_NOTICE = 'WEB3_HAS_CLOSED_RECEIVE_NETWORK_NOTICE';

/** What dapps ask of a wallet on Solana. */
export const K_W3W_RPC_METHODS_SOLANA = {
  SOLANA_SIGN_MESSAGE: 'solana_signMessage',
  SOLANA_SIGN_TRANSACTION: 'solana_signTransaction',
  SOLANA_CONNECT: 'solana_connect',
  SOLANA_DISCONNECT: 'solana_disconnect',
  SOLANA_SIGN_AND_SEND_TRANSACTION: 'solana_sign_and_send_transaction',
  SOLANA_SIGN_ALL_TRANSACTIONS: 'solana_sign_all_transactions',
  SOLANA_SIGN_IN: 'solana_sign_in',
  SOLANA_ON: 'solana_on',
  SOLANA_OFF: 'solana_off',
} as const;
