// What the analytics hear of the web3 wallet.
export const K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_REJECT = 'Web3 - Close Backup Required Bottom Sheet';
/**
 * Analytics tell events apart by their text: a constant can be renamed freely, but a changed text
 * counts as a new event.
 */
export const K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_SHOW = 'Web3 - Show Backup Required Bottom Sheet';
/**
 * The sheet's upload has a click and a success of its own, distinct from the general Upload Backup
 * pair below.
 */
export const K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_UPLOAD = 'Web3 - Click Upload on Backup Required Bottom Sheet';
export const K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_UPLOAD_SUCCESS =
  'Web3 - Successful Upload on Backup Required Bottom Sheet';
/**
 * Name and text use different words here, so a search for one doesn't find the other.
 */
export const K_TRACKING_DOVRA_WEB3_CLOUD_BACKUP_CHECKER_VISIBLE = 'Web3 - View Cloud Backup Notice';
export const K_TRACKING_DOVRA_WEB3_CREATE_WALLET_ERROR = 'Web3 - Failed to Create Wallet';
/**
 * Separate from Failed to Create Wallet, so that a missing cloud session can be told from other
 * failures.
 */
export const K_TRACKING_DOVRA_WEB3_CREATE_WALLET_REQUEST_SESSION_ERROR =
  'Web3 - Failed to Request Cloud Session for Create Wallet';
export const K_TRACKING_DOVRA_WEB3_CREATE_WALLET_SUCCESS = 'Web3 - Successful Create Wallet';
export const K_TRACKING_DOVRA_WEB3_FORDEFI_ERROR = 'Web3 - Key Custody Error';
export const K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_WATCHLIST_ADD_TOKEN = 'Web3 - Add Token to Watchlist';
export const K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP = 'Web3 - Click Upload Backup';
export const K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP_SUCCESS = 'Web3 - Successful Upload Backup';
/**
 * Tokens and NFTs have an event each, like the two values of W3WTransactionType.
 */
export const K_TRACKING_DOVRA_WEB3_SEND_TOKEN = 'Web3 - Send Token';
export const K_TRACKING_DOVRA_WEB3_SEND_NFT = 'Web3 - Send NFT';
export const K_TRACKING_DOVRA_WEB3_SWAP_TRANSACTION_CREATED = 'Web3 - Swap Transaction Created';
export const K_TRACKING_DOVRA_WEB3_SWAP_TRANSACTION_CONFIRM = 'Web3 - Swap Transaction Confirm';
export const K_TRACKING_DOVRA_WEB3_SWAP_TRANSACTION_FAILED = 'Web3 - Swap Transaction Failed';
/**
 * Differs from the next text only by "First": a filter for texts containing "Transaction Executed"
 * catches both.
 */
export const K_TRACKING_DOVRA_WEB3_FIRST_TRANSACTION_EXECUTED = 'Web3 - First Transaction Executed';
export const K_TRACKING_DOVRA_WEB3_TRANSACTION_EXECUTED = 'Web3 - Transaction Executed';
export const K_TRACKING_DOVRA_WEB3_CANCEL_SENDOUT_SUBMITTED = 'Web3 - Cancel Send Submitted';
export const K_TRACKING_DOVRA_WEB3_CLICK_COPY_ADDRESS = 'Web3 - Click Copy Address';
export const K_TRACKING_DOVRA_WEB3_CLICK_QR_CODE_ADDRESS = 'Web3 - Click QR Code Address';
/**
 * The one text here that doesn't start with "Web3", so a filter by that prefix misses it.
 */
export const K_TRACKING_DOVRA_PAGE_VIEW_WEB3_TOPUP_SUCCESS_PAGE = 'Page View - Web3 Top Up Success';
export const K_TRACKING_DOVRA_WEB3_OPEN_QUICK_SWAP_BOTTOM_SHEET = 'Web3 - Open Quick Swap Bottom Sheet';
export const K_TRACKING_DOVRA_WEB3_CLOSE_QUICK_SWAP_BOTTOM_SHEET = 'Web3 - Close Quick Swap Bottom Sheet';
/**
 * Quick swaps and swaps from the market screener have their own texts, besides the Swap
 * Transaction stages above.
 */
export const K_TRACKING_DOVRA_WEB3_QUICK_SWAP_TX = 'Web3 - Quick Swap Transaction';
export const K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SWAP_TX = 'Web3 - Market Screener Swap Transaction';
export const K_TRACKING_DOVRA_WEB3_CONTRACT_CALL = 'Web3 - Contract Call';
export const K_TRACKING_DOVRA_WEB3_MESSAGE_SIGNING = 'Web3 - Message Signing';
export const K_TRACKING_DOVRA_WEB3_SWAP_SEARCH_TOKENS_LIST = 'Web3 - Swap Search Tokens List';
