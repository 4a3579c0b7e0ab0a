export { MaintenanceBadge } from './MaintenanceBadge';
export { ReceiveWalletId, useQueryDefaultReceiveWallet } from './receivingWallet/queries';
export { ReceiveWalletSection } from './receivingWallet/ReceiveWalletSection';
