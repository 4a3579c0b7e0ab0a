/*
 * Turns the live figures of one market into the row at the top of its page. `useMarketFigures`
 * supplies texts that are already formatted, and this component adds labels and test ids, with
 * high and low in one column and both volumes in the other.
 */
import { useTranslation } from 'packages/i18n';
import { memo } from 'react';
import { TRADE_HEADER_TEST_LABELS } from '../testIds';
import { FigureRow, FigureRowLoader } from './FigureRow';
import { useMarketFigures } from './marketFigures';
import { assetsOf } from './useTradeSymbols';

/** What the market's coin costs, and how it has moved within a day. */
export const MarketPrice = memo(function MarketPrice({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const figures = useMarketFigures(symbol);
  const { base, quote } = assetsOf(symbol);
  // No price has come yet. The return stands below all hooks, since their order must be the same
  // on every draw.
  if (!figures) return <FigureRowLoader />;
  const { price, change, color, high, low, volumeBase, volumeQuote } = figures;
  const volumeIn = (currency: string) => t('pro.trade.24h_vol.label', { currency });
  return (
    <FigureRow
      {...{ price, change, color }}
      others={[
        [
          { label: t('pro.trade.high.label'), value: high, testID: TRADE_HEADER_TEST_LABELS.LBL_PRICE_HIGHEST },
          { label: t('pro.trade.low.label'), value: low, testID: TRADE_HEADER_TEST_LABELS.LBL_PRICE_LOWEST },
        ],
        [
          { label: volumeIn(base), value: volumeBase, testID: TRADE_HEADER_TEST_LABELS.LBL_VOLUME_BASE },
          { label: volumeIn(quote), value: volumeQuote, testID: TRADE_HEADER_TEST_LABELS.LBL_VOLUME_QUOTE },
        ],
      ]}
    />
  );
});
