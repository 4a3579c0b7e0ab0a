export { PerpsWalletScene } from './PerpsWalletScene';
