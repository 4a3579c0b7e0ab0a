export { useQueryDCAAssets } from './queries';
export type { DCAAsset } from './records';
