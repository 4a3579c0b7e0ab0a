export { assetDecimalsIn, type OwnedAsset, transformAssetList, useAssetDecimals } from './assets/assetList';
export * from './assets/readablePrice';
export { PRO_WALLET_TEST_IDS } from './assets/testIds';
export { UserAssetCard } from './assets/UserAssetCard';
export { MaintenanceBadge } from './MaintenanceBadge';
export { useQueryNetworkReference, useQueryWithdrawalAssetList } from './receive/proWallet';
export { ReceiveWalletId, useQueryDefaultReceiveWallet } from './receive/queries';
export { ReceiveAddressDetailContent } from './receive/ReceiveAddressDetailContent';
export { ReceiveAddressMemoSection } from './receive/ReceiveAddressMemoSection';
export { ReceiveDovraUsername } from './receive/ReceiveDovraUsername';
export { ReceiveWalletSection } from './receive/ReceiveWalletSection';
export { WarningIllustration } from './receive/WarningIllustration';
export {
  IDRTFeeArticleButton,
  ReceiveIDRTFeeBottomSheet,
  ReceiveIDRTWarningBox,
  ReceiveWarningBox,
} from './receive/warnings';
