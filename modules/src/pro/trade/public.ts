export { TradeStack } from './stack/TradeStack';
export { TradeToCome } from './stack/TradeToCome';
