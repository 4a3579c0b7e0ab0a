// Apart from the feature's other public parts: a whole page, for the wallet of Pro.
export { WalletOverviewScene } from './WalletOverviewScene';
