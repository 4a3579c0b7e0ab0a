/*
 * Draws one futures order as a row of a history list. The wording and color of the badge come from
 * `SideBadge`, the trigger text from `useTriggerText` and the names of the assets from
 * `useMarketAssets`; the row itself picks the price and lays the figures out. It changes nothing:
 * buttons and the like come in as `children`.
 */
import {
  isMarketTriggerOrder,
  K_ORDER_SIDE_BUY,
  K_ORDER_TYPE_MARKET,
  type PerpsOrder,
  usePerpsFormatter,
} from 'modules/pro/core/public';
import { HistoryRow, RowFigure } from 'modules/pro/trade/history/public';
import { HiddenAmount } from 'modules/shared/amount/HiddenAmount';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { MarketName } from './MarketName';
import { getSideLabel, SideBadge } from './SideBadge';
import { useMarketAssets } from './useMarketAssets';
import { useTriggerText } from './useTriggerText';

type Props = {
  order: PerpsOrder;
  /** Hides the order's size. */
  isHidden?: boolean;
  /** At the end of the last line. */
  children?: ReactNode;
};

/** A futures order in a list: what it is for, its price, and how much of it is filled. */
export function OrderRow({ order, isHidden = false, children }: Props) {
  // The hooks run for each order, whatever its type; `useTriggerText` gives undefined for one that
  // doesn't wait for a price.
  const { t } = useTranslation();
  const { formatPrice, formatQuantity } = usePerpsFormatter();
  // An order without a filled size counts as filled with 0. `size` gets no such default: where it
  // is missing, the part after the slash is left out.
  const { symbol, side, type, size, cum_size = '0' } = order;
  const { underlying, settlement } = useMarketAssets(symbol);
  const trigger = useTriggerText(order);
  // A market order names no price of its own, so the average price of its fills is shown, or "-"
  // while there is none. Market orders that wait for a trigger show words instead, whatever this
  // value is.
  const price = type === K_ORDER_TYPE_MARKET ? order.avg_price : order.price;
  // Hiding covers the filled and the ordered size together, but not the price. Without a trigger
  // an empty box takes that place, so the children stay at the end of the line.
  return (
    <HistoryRow
      market={<MarketName symbol={symbol} />}
      badge={<SideBadge isLong={side === K_ORDER_SIDE_BUY} label={getSideLabel(order)} />}
      moment={order.created_at}
    >
      <Box flexDirection="row" gap="m">
        <RowFigure
          label={t('pro.futures.size.label')}
          value={
            isHidden ? (
              <HiddenAmount />
            ) : (
              <Text>
                {`${underlying} ${formatQuantity(symbol, cum_size)}`}
                {size !== undefined && <Text color="inkTertiary">{` / ${formatQuantity(symbol, size)}`}</Text>}
              </Text>
            )
          }
        />
        <RowFigure
          label={t('pro.history.trading_history.price.label')}
          value={
            isMarketTriggerOrder(type)
              ? t('pro.futures.tpsl.order_conf.market_price.label')
              : price === undefined
                ? '-'
                : `${settlement} ${formatPrice(symbol, price)}`
          }
        />
      </Box>
      <Box flexDirection="row" gap="m" alignItems="flex-end">
        {trigger === undefined ? (
          <Box flex={1} />
        ) : (
          <RowFigure label={t('pro.futures.tpsl.order_conf.trigger.label')} value={trigger} />
        )}
        <Box flex={1}>{children}</Box>
      </Box>
    </HistoryRow>
  );
}
