// Apart from the feature's other public parts: the QR code's library must not load with them at start-up.
export { TransactionDetailShareBottomSheet } from './TransactionDetailShareBottomSheet';
