export { NetworkRow } from './NetworkRow';
export { showReceiveNetworkList } from './ReceiveNetworkListBottomSheet';
