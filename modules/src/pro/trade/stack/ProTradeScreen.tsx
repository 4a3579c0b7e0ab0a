import { HIGHLIGHTED_TRADING_PAIRS } from 'modules/pro/core/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { TradeToCome } from './TradeToCome';

/** A spot market. */
export default function ProTradeScreen() {
  const { params } = useCommonProps<'ProTradeScreen'>().route;
  return <TradeToCome symbol={params?.symbol || HIGHLIGHTED_TRADING_PAIRS[0]!} />;
}
