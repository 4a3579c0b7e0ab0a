export { showReceiveNetworkList } from './ReceiveNetworkListBottomSheet';
