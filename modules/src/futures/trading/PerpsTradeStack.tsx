/*
 * Gives the shared trade stack the futures screen to open, by its route name.
 */
import { TradeStack } from 'modules/pro/trade/public';

export default function PerpsTradeStack() {
  return <TradeStack screen="PerpsTradeScreen" />;
}
