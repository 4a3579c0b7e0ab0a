/*
 * Lays out a trade in two lines: size and total, then price and whatever the caller passes as
 * `children`. Total is always size times `traded_price`, even when the caller has another `price`
 * shown. Each figure is checked for itself, so one missing field puts a dash only where it is
 * needed.
 */
import { type PerpsTrade, usePerpsFormatter } from 'modules/pro/core/public';
import { RowFigure } from 'modules/pro/trade/history/public';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import { useMarketAssets } from '../trading/orders/useMarketAssets';

type Props = {
  trade: PerpsTrade;
  /** Where that isn't the one that the total goes by. */
  price?: string;
  /** Stands beside the price. */
  children: ReactNode;
};

/** How much was traded, and for what. A figure that isn't known must not read as 0. */
export function TradeFigures({ trade, price = trade.traded_price, children }: Props) {
  const { t } = useTranslation();
  const { formatPrice } = usePerpsFormatter();
  const { symbol, traded_price, traded_size } = trade;
  // The size is counted in `underlying`, the total and the price in `settlement`.
  const { underlying, settlement } = useMarketAssets(symbol);
  // Kept undefined rather than made 0. A known size of 0 is still an object and so truthy, and is
  // written as 0.
  const size = traded_size === undefined ? undefined : bn(traded_size);
  // Needs both fields: size 2 at 100 gives 200, but a size without a price gives a dash.
  const total = traded_price === undefined ? undefined : size?.times(traded_price);
  return (
    <>
      <Box flexDirection="row" gap="m">
        <RowFigure label={t('pro.futures.size.label')} value={size ? `${underlying} ${size.toFormat()}` : '-'} />
        <RowFigure
          label={t('pro.\u200bhistory.\u200btrading_history.total.label')}
          value={total ? `${settlement} ${total.toFormat()}` : '-'}
        />
      </Box>
      <Box flexDirection="row" gap="m">
        <RowFigure
          label={t('pro.history.trading_history.price.label')}
          value={price === undefined ? '-' : `${settlement} ${formatPrice(symbol, price)}`}
        />
        {children}
      </Box>
    </>
  );
}
