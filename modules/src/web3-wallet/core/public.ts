/**
 * The ground of the web3 wallet: what the exchange knows of it, and how it is asked. The rows, logos and sheets that its
 * pages share are in `modules/web3-wallet/parts/public`; each feature beside them has its own `routes.ts` and `text`.
 *
 * - **Who**: `useAuthW3W` (whose wallet is open), `useW3WStore` (its addresses, and what belongs to this run of the app),
 *   `custodySession` (all that needs the customer's keys).
 * - **Networks**: `useQueryBlockchains`, `K_ALL_NETWORK_ITEM`. Filters go by a network's name, requests by its id.
 * - **Tokens**: `useFilterTokenList` (what the wallet shows, or could show), `useQueryTokenBalance`, `tokenValue` and
 *   `shownBalance` (rupiah and amount as all pages write them), `useMutateShowToken`, `useMutateCustomTokenInfo`,
 *   `useMutateAddCustomToken`. `openToken` opens a token's page, from any list.
 * - **A token's page**: `useQueryTokenOverview`, `useQueryTokenPriceChart`, `useQueryTokenPrice`.
 * - **NFTs**: `useInfiniteQueryNFTList`, `useInfiniteQueryNFTCollectionList`, `useQueryNFTDetail`,
 *   `useQueryNFTCollectionDetail`, `useMutateShowNFT`.
 * - **The market of tokens**: `useQueryScreenerBlockchains`, `useQueryScreenerTrendingTokenList`, `useQueryScreenerTokenList`
 *   (the search), `useQueryScreenerWatchlist`, `useMutateScreenerUpdateWatchlist`; `w3wEventBus` tells of a chosen network.
 * - **Transactions**: `useQueryTransactionHistory`, `useQueryTransactionHistoryPendingTotal`, `mapStatus`;
 *   `useQueryTransactionDetail` knows one of them whole, and `getGasFeeDetail` reads its fee.
 * - **What moves money** is prepared by the exchange and carried out by a signature alone: `signedMove` makes a move of both
 *   for `useMoneyRequest`, and finds out what became of it. For transfers there are `postTokenTransferEVM` and its three
 *   neighbours, `useQueryTransactionFeesEVM` and `useQueryTransactionFeesSolana`; `postCancellation` with `byCancellation`
 *   takes a transaction back. A create request of your own answers `prepared`. `trackTransaction` tells the analytics.
 * - **Keys and their backup**: `useCheckBackup`, `useHasBackup`, `useUploadBackup`, `cloudStorage`, `passphrase.ts`.
 * - **A request of your own**: describe it with `web3Request`, send it with `useWeb3Fetch`. It carries the web3 session,
 *   which renews itself. Records stand in `records.ts`.
 *
 * Queries are states: without `data` nobody knows yet, or it has failed, and `Section`, `useListOf` and `Figure` say which.
 * Names, texts and pictures of tokens and NFTs are strangers': one line, drawn as pictures, and their links open in a
 * browser, and only if they are web addresses.
 */

export * from './addresses';
export { coinText, rupiahText } from './amounts/figures';
export * from './amounts/formats';
export { readBackup } from './backup/backup';
export { getCloudStorages, getLatestCloudStorage, readRecords } from './backup/cloudRecords';
export { CloudError, CloudService, cloudStorage, isICloudUsed, K_CLOUD_SERVICE } from './backup/cloudStorage';
export { recoverKeys, secureKeys, type WalletOwner } from './backup/passphrase';
export { forgetWhyNotSaved, tellWhyNotSaved, uploadBackup } from './backup/uploadBackup';
export { isBackupSaved, useCheckBackup, useHasBackup } from './backup/useCheckBackup';
export { useUploadBackup } from './backup/useUploadBackup';
export * from './constants';
export * from './events';
export * from './fees/fees';
export * from './fees/paidFees';
export { useQueryTransactionHistory, useQueryTransactionHistoryPendingTotal } from './history/queries';
export * from './history/status';
export { getBlockchains, useQueryBlockchains } from './networks/useQueryBlockchains';
export * from './nfts/queries';
export { nextPage } from './numberedPages';
export { openToken } from './openToken';
export {
  blockchain,
  nft,
  pagination,
  story,
  token,
  type W3WBlockchain,
  type W3WHistoryItem,
  type W3WNft,
  type W3WNftCollection,
  type W3WScreenerToken,
  type W3WStory,
  type W3WToken,
  type W3WWallet,
  wallet,
} from './records';
export * from './screener/queries';
export {
  useMutateScreenerUpdateWatchlist,
  useQueryScreenerWatchlist,
  useTrackScreenerAddWatchlist,
} from './screener/watchlist';
export { custodySession, K_IS_UNSUPPORTED_DEVICE, useW3WWalletVendor } from './session/custodySession';
export { askQuietly, sendWeb3, useWeb3Fetch, web3Request } from './session/requests';
export { useAuthW3W } from './session/useAuthW3W';
export {
  useIsGifDisabled,
  useIsSolanaEnabled,
  useIsSolanaSwapEnabled,
  useIsWeb3SwapEnabled,
  useSearchDebounceDuration,
  type W3WSearchDebounceScreen,
} from './switches';
export * from './tokens/page';
export * from './tokens/queries';
export * from './tokens/settings';
export { postCancellation, type W3WCancellation } from './transactions/cancellation';
export {
  getTransactionDetail,
  transactionDetail,
  useQueryTransactionDetail,
  type W3WTransactionDetail,
} from './transactions/detail';
export { isRefusedByNetwork } from './transactions/refusals';
export { byCancellation, signedMove } from './transactions/signedMove';
export { trackTransaction } from './transactions/trackTransaction';
export * from './transactions/transfers';
export { useTrackScrollW3W } from './useTrackScrollW3W';
export { openWallets, useW3WStore, type W3WSwapApproval } from './useW3WStore';
export { K_W3W_EVENT_NAMES, type W3WEvent, w3wEventBus } from './w3wEventBus';
