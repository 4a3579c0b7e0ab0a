// For the pages of a wallet in Pro, spot and futures.
export { ActionBar } from './ActionBar';
export { Black, UnderBlack } from './Black';
export { type ProWalletMode, useWalletMode } from './modes';
