export type { W3WBlockchain, W3WNft, W3WToken } from './records';
export { forgetW3W, useLogoutW3W } from './useLogoutW3W';
export { useW3WStore } from './useW3WStore';
