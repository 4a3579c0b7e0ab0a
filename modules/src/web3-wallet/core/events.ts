// What the analytics hear of the web3 wallet.
export const K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_REJECT = 'Web3 - Close Backup Required Bottom Sheet';
export const K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_SHOW = 'Web3 - Show Backup Required Bottom Sheet';
export const K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_UPLOAD = 'Web3 - Click Upload on Backup Required Bottom Sheet';
export const K_TRACKING_DOVRA_WEB3_BACKUP_BOTTOM_SHEET_UPLOAD_SUCCESS =
  'Web3 - Successful Upload on Backup Required Bottom Sheet';
export const K_TRACKING_DOVRA_WEB3_CLOUD_BACKUP_CHECKER_VISIBLE = 'Web3 - View Cloud Backup Notice';
export const K_TRACKING_DOVRA_WEB3_CREATE_WALLET_ERROR = 'Web3 - Failed to Create Wallet';
export const K_TRACKING_DOVRA_WEB3_CREATE_WALLET_REQUEST_SESSION_ERROR =
  'Web3 - Failed to Request Cloud Session for Create Wallet';
export const K_TRACKING_DOVRA_WEB3_CREATE_WALLET_SUCCESS = 'Web3 - Successful Create Wallet';
export const K_TRACKING_DOVRA_WEB3_FORDEFI_ERROR = 'Web3 - Key Custody Error';
export const K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP = 'Web3 - Click Upload Backup';
export const K_TRACKING_DOVRA_WEB3_UPLOAD_BACKUP_SUCCESS = 'Web3 - Successful Upload Backup';
