import {
  isMarketTriggerOrder,
  K_ORDER_SIDE_BUY,
  K_ORDER_TYPE_MARKET,
  type PerpsOrder,
  usePerpsFormatter,
} from 'modules/pro/core/public';
import { getSideLabel, SideBadge, useTriggerText } from 'modules/pro/perps/public';
import { HistoryRow, OrderStatus, RowFigure } from 'modules/pro/trade/history/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import { memo } from 'react';
import { MarketName } from './MarketName';
import { useMarketAssets } from './useMarketAssets';

/** An order, and what has become of it. */
export const OrderCard = memo(function OrderCard({ order }: { order: PerpsOrder }) {
  const { t } = useTranslation();
  const { formatPrice, formatQuantity } = usePerpsFormatter();
  const { symbol, side, type, size, cum_size = '0', status } = order;
  const { underlying, settlement } = useMarketAssets(symbol);
  const trigger = useTriggerText(order);
  const price = type === K_ORDER_TYPE_MARKET ? order.avg_price : order.price;
  return (
    <TouchableHighlight
      borderRadius="none"
      onPress={() => void navigationService.push('PerpsHistoryOrderDetailScreen', { data: order })}
    >
      <HistoryRow
        market={<MarketName symbol={symbol} />}
        badge={<SideBadge isLong={side === K_ORDER_SIDE_BUY} label={getSideLabel(order)} />}
        moment={order.created_at}
      >
        <Box flexDirection="row" gap="m">
          <RowFigure
            label={t('pro.futures.size.label')}
            value={
              <Text>
                {`${underlying} ${formatQuantity(symbol, cum_size)}`}
                {size !== undefined && <Text color="inkTertiary">{` / ${formatQuantity(symbol, size)}`}</Text>}
              </Text>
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
          <Box flex={1}>
            <OrderStatus status={status} />
          </Box>
        </Box>
      </HistoryRow>
    </TouchableHighlight>
  );
});
