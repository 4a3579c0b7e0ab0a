/*
 * Puts the shared market drawer around the spot trade screen.
 */
import { TradeStack } from './TradeStack';

export default function ProTradeStack() {
  return <TradeStack screen="ProTradeScreen" />;
}
