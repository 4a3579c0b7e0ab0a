// What the analytics hear of the pages where tokens are swapped.
export const K_TRACKING_DOVRA_PAGE_VIEW_WEB3_SWAP_SCREEN = 'Page View - Web3 Swap Screen';
/**
 * Sent before the network sheet opens, so it counts even when the sheet is closed without a
 * choice.
 */
export const K_TRACKING_DOVRA_WEB3_SWAP_SHOW_BLOCKCHAINS_LIST = 'Web3 - Swap Show Blockchains List';
/**
 * Carries the id and name of the new network. Picking the present network again sends nothing.
 */
export const K_TRACKING_DOVRA_WEB3_SWAP_SELECT_BLOCKCHAIN = 'Web3 - Swap Select Blockchain';
export const K_TRACKING_DOVRA_WEB3_SWAP_SHOW_TOKENS_LIST = 'Web3 - Swap Show Tokens List';
export const K_TRACKING_DOVRA_WEB3_SWAP_SELECT_TOKEN = 'Web3 - Swap Select Token';
/**
 * Carries both tokens as they stood before the turn: token1 is the one that was being spent.
 */
export const K_TRACKING_DOVRA_WEB3_SWAP_SWITCH_TOKEN = 'Web3 - Swap Switch Token';
export const K_TRACKING_DOVRA_WEB3_SWAP_SHOW_ERROR = 'Web3 - Swap Show Error';
/**
 * Sent once the confirmation screen has been pushed, so a press held back by the backup guard
 * isn't counted.
 */
export const K_TRACKING_DOVRA_WEB3_SWAP_CONTINUE = 'Web3 - Swap Continue';
export const K_TRACKING_DOVRA_WEB3_SWAP_CLICK_SLIPPAGE_EDITOR = 'Web3 - Swap Click Slippage Editor';
export const K_TRACKING_DOVRA_WEB3_SWAP_CLICK_ADD_SLIPPAGE = 'Web3 - Swap Click Add Slippage';
export const K_TRACKING_DOVRA_WEB3_SWAP_CLICK_SUBSTRACT_SLIPPAGE = 'Web3 - Swap Click Substract Slippage';
export const K_TRACKING_DOVRA_WEB3_SWAP_CONFIRM_SLIPPAGE = 'Web3 - Swap Confirm Slippage';
export const K_TRACKING_DOVRA_WEB3_SWAP_CHANGE_FEE_EVM = 'Web3 - Swap Change Fee EVM';
