// The rows of the Pro spot wallet, for pages that show it.
export { openAsset } from './openAsset';
export { RenderWalletAssetCard } from './RenderWalletAssetCard';
