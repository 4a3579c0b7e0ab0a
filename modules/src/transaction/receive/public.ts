export { NetworkRow } from './NetworkRow';
export { showReceiveNetworkList } from './ReceiveNetworkListBottomSheet';
export { useQueryAddressWallet } from './useQueryAddressWallet';
