export type { W3WBlockchain, W3WNft, W3WToken } from './records';
export { useW3WStore } from './useW3WStore';
