/*
 * Shows the chart of one futures market on a screen of its own, with the market's name, its
 * figures and all time frames in a single row. The symbol comes from the route and is the key to
 * everything else: the facts, the figures and the way to the market's trading page. That way goes
 * through `reset` with the same symbol, not through `navigate`.
 */
import { PerpsMarketFeed } from 'modules/pro/core/live/public';
import { FullscreenChart, TimeFrames, useMarketFacts, useProChartTimeFrame } from 'modules/pro/trade/page/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { usePerpsFigures } from '../market/perpsFigures';
import { K_PERP_TIMEFRAMES } from './timeFrames';

export default function PerpsFullscreenChartScreen() {
  const { t } = useTranslation();
  const { symbol } = useCommonProps<'PerpsFullscreenChartScreen'>().route.params;
  const { timeFrame, setTimeFrame } = useProChartTimeFrame(K_PERP_TIMEFRAMES);
  const { base: currency } = useMarketFacts(symbol);
  // Undefined until the first ticker is there; the `figures &&` below passes that on instead of
  // reading `high` from nothing.
  const figures = usePerpsFigures(symbol);
  // "BTCUSDT-PERP" gives the name "BTCUSDT" and the detail "-PERP". Each later part gets its
  // hyphen back, so name and detail together make up the symbol again; without a hyphen the detail
  // is empty.
  const [name = '', ...rest] = symbol.split('-');
  return (
    <>
      <PerpsMarketFeed />
      <FullscreenChart
        symbol={symbol}
        interval={timeFrame}
        asset={currency}
        name={name}
        detail={rest.map((part) => `-${part}`).join('')}
        figures={
          figures && {
            ...figures,
            others: [
              { label: t('pro.trade.high.label'), value: figures.high },
              { label: t('pro.trade.low.label'), value: figures.low },
              { label: t('pro.futures.open_interest.label', { currency }), value: figures.openInterest },
              { label: t('pro.trade.24h_vol.label', { currency }), value: figures.volume },
            ],
          }
        }
        openMarket={() =>
          void navigationService.reset('PerpsTradeStack', { screen: 'PerpsTradeScreen', params: { symbol } })
        }
      >
        <TimeFrames offered={K_PERP_TIMEFRAMES} chosen={timeFrame} onChoose={setTimeFrame} />
      </FullscreenChart>
    </>
  );
}
