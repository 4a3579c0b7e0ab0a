/*
 * Brings the figures of one market into the row that Pro's market page draws. The numbers come
 * ready for display from usePerpsFigures; what is added here are the labels, with the names of the
 * two assets.
 */
import { formatSettlementAsset, formatUnderlyingAsset, usePerpsInstrument } from 'modules/pro/core/public';
import { FigureRow, FigureRowLoader } from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { memo } from 'react';
import { usePerpsFigures } from './market/perpsFigures';

/** What the contract costs, and how the market has moved within a day. */
export const PerpsMarketPrice = memo(function PerpsMarketPrice({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const figures = usePerpsFigures(symbol);
  const { underlying_asset, settlement_asset } = usePerpsInstrument(symbol);
  // Comes after all hooks, so their order holds when the figures arrive and the loader gives way
  // to the row.
  if (!figures) return <FigureRowLoader />;
  const { price, change, color, high, low, openInterest, settlementVolume } = figures;
  // Open interest is labelled in the underlying asset and the volume in the settlement asset, so
  // the two names must not be swapped.
  const base = formatUnderlyingAsset(symbol, underlying_asset);
  const quote = formatSettlementAsset(settlement_asset);
  // Each inner list of others is a group of two: high with low, open interest with volume.
  return (
    <FigureRow
      {...{ price, change, color }}
      others={[
        [
          { label: t('pro.trade.high.label'), value: high, testID: 'lbl-price-highest' },
          { label: t('pro.trade.low.label'), value: low, testID: 'lbl-price-lowest' },
        ],
        [
          {
            label: t('pro.futures.open_interest.label', { currency: base }),
            value: openInterest,
            testID: 'lbl-open-interest',
          },
          { label: t('pro.trade.24h_vol.label', { currency: quote }), value: settlementVolume, testID: 'lbl-volume' },
        ],
      ]}
    />
  );
});
