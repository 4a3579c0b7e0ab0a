import { K_PERPS_TRADE_DEFAULT_SYMBOL, usePerpsStore } from 'modules/pro/core/public';
import { TradeToCome } from 'modules/pro/trade/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';

/** A futures market; without a name the first of the usual ones that is open. */
export default function PerpsTradeScreen() {
  const { params } = useCommonProps<'PerpsTradeScreen'>().route;
  const usual = usePerpsStore(
    ({ instrument }) =>
      K_PERPS_TRADE_DEFAULT_SYMBOL.find(
        (symbol) => instrument.instruments?.get(symbol)?.status === FeatureFlagStatus.LIVE,
      ) ?? K_PERPS_TRADE_DEFAULT_SYMBOL.at(-1)!,
  );
  return <TradeToCome symbol={params?.symbol || usual} />;
}
