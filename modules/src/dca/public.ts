export { type DCAAsset, useQueryDCAAssets } from './assets';
