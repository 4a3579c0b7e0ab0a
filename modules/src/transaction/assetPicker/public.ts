export { AssetList } from './AssetList';
