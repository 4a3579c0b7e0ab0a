/*
 * Shows a spot market's chart on a screen of its own, with the market's figures in the head. The
 * symbol comes from the route, and the feed is mounted beside the chart. If there is no screen to
 * go back to, closing resets the navigation to the trading page of the same symbol.
 */
import { SpotMarketFeed } from 'modules/pro/core/live/public';
import { K_PRO_DEFAULT_TIMEFRAME } from 'modules/pro/core/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useState } from 'react';
import { K_PRO_TIMEFRAMES } from '../constants';
import { useMarketFigures } from '../page/marketFigures';
import { assetsOf } from '../page/useTradeSymbols';
import { FullscreenChart } from './FullscreenChart';
import { TimeFrames } from './TimeFrames';

export default function SpotFullscreenChartScreen() {
  const { t } = useTranslation();
  const { symbol } = useCommonProps<'SpotFullscreenChartScreen'>().route.params;
  const [timeFrame, setTimeFrame] = useState(K_PRO_DEFAULT_TIMEFRAME);
  const { base, quote } = assetsOf(symbol);
  // May be undefined at first. The check further down hands that on unchanged, and the head then
  // shows a placeholder line instead of figures. The two volumes share one label text and differ
  // by the currency put into it.
  const figures = useMarketFigures(symbol);
  return (
    <>
      <SpotMarketFeed />
      <FullscreenChart
        symbol={symbol}
        interval={timeFrame}
        asset={base}
        name={base}
        detail={`/${quote}`}
        figures={
          figures && {
            ...figures,
            others: [
              { label: t('pro.trade.high.label'), value: figures.high },
              { label: t('pro.trade.low.label'), value: figures.low },
              { label: t('pro.trade.24h_vol.label', { currency: quote }), value: figures.volumeQuote },
              { label: t('pro.trade.24h_vol.label', { currency: base }), value: figures.volumeBase },
            ],
          }
        }
        openMarket={() =>
          void navigationService.reset('ProTradeStack', { screen: 'ProTradeScreen', params: { symbol } })
        }
      >
        <TimeFrames offered={K_PRO_TIMEFRAMES} chosen={timeFrame} onChoose={setTimeFrame} />
      </FullscreenChart>
    </>
  );
}
