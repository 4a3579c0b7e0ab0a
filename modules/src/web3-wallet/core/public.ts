export * from './amounts/formats';
export { checkBackup, readBackup } from './backup/backup';
export { CloudError, CloudService, cloudStorage, K_CLOUD_SERVICE } from './backup/cloudStorage';
export { keepPassphrase, savedPassphrase, secureKeys, type WalletOwner } from './backup/passphrase';
export {
  type CloudRecord,
  getCloudStorages,
  getLatestCloudStorage,
  recordBackup,
  tellWhyNotSaved,
  uploadBackup,
} from './backup/uploadBackup';
export { isBackupSaved, useCheckBackup, useHasBackup } from './backup/useCheckBackup';
export { useUploadBackup } from './backup/useUploadBackup';
export * from './constants';
export * from './events';
export * from './fees/fees';
export { blockchain, token, type W3WBlockchain, type W3WNft, type W3WToken } from './records';
export { custodySession, K_IS_UNSUPPORTED_DEVICE, useW3WWalletVendor, wallet } from './session/custodySession';
export { sendWeb3, useWeb3Fetch, web3Request } from './session/requests';
export { useAuthW3W } from './session/useAuthW3W';
export { useSearchDebounceDuration, type W3WSearchDebounceScreen } from './switches';
export * from './tokens/queries';
export { useW3WStore, type W3WSwapApproval, type W3WWallet } from './useW3WStore';
export { K_W3W_EVENT_NAMES, type W3WEvent, w3wEventBus } from './w3wEventBus';
