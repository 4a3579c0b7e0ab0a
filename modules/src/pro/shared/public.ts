export { assetDecimalsIn, type OwnedAsset, transformAssetList, useAssetDecimals } from './assets/assetList';
export * from './assets/readablePrice';
export { PRO_WALLET_TEST_IDS } from './assets/testIds';
export { UserAssetCard } from './assets/UserAssetCard';
export * from './funds/funding';
export * from './funds/fundsMove';
export { MaintenanceBadge } from './MaintenanceBadge';
export { chooseNetwork } from './receive/ChooseNetworkBottomSheet';
export { DepositAddress } from './receive/DepositAddress';
export { NothingToReceiveWith } from './receive/NothingToReceiveWith';
export { ProAssetPicker } from './receive/ProAssetPicker';
export {
  useQueryNetworkReference,
  useQueryProFiatWithdrawalFee,
  useQueryWithdrawalAssetList,
} from './receive/proWallet';
export { ReceiveWalletId, useQueryDefaultReceiveWallet } from './receive/queries';
export { ReceiveAddressDetailContent } from './receive/ReceiveAddressDetailContent';
export { ReceiveAddressMemoSection } from './receive/ReceiveAddressMemoSection';
export { ReceiveByUsername } from './receive/ReceiveByUsername';
export { ReceivePage } from './receive/ReceivePage';
export { ReceiveWalletSection } from './receive/ReceiveWalletSection';
export { useAssetHistory } from './receive/useAssetHistory';
export { WarningIllustration } from './receive/WarningIllustration';
export { WaysToReceive } from './receive/WaysToReceive';
export {
  IDRTFeeArticleButton,
  ReceiveIDRTFeeBottomSheet,
  ReceiveIDRTWarningBox,
  ReceiveWarningBox,
} from './receive/warnings';
