// Apart from the feature's other public parts: the kit that drags rows must not load with them.
export { WalletListEditor } from './WalletListEditor';
