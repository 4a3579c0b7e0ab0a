// Apart from the other public parts: the keypad must not load with them at start-up.
export { CoinAmountForm } from './CoinAmountForm';
