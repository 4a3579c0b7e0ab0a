/**
 * Event names for WalletConnect connections that succeeded and that failed.
 */
export const K_TRACKING_DOVRA_WEB3_SUCCESSFUL_WALLETCONNECT_CONNECTION = 'Web3 - Successful WalletConnect Connection';
export const K_TRACKING_DOVRA_WEB3_FAILED_WALLETCONNECT_CONNECTION = 'Web3 - Failed WalletConnect Connection';
