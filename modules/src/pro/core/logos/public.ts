// Apart from what the start of the app needs: logos bring the catalogue of coins.
export { ProAssetLogo } from './ProAssetLogo';
