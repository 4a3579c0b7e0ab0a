/*
 * Shows one order of the history with its figures, its fills and a way to get help. The order
 * arrives whole with the route, so its details appear at once, while the fills are fetched. Their
 * result is used twice, for the list and for the total fee above it, so both wait for the same
 * request. Amounts are written in the underlying and settlement assets of the order's market.
 */
import { useNavigation } from '@react-navigation/native';
import {
  isLimitTriggerOrder,
  isMarketTriggerOrder,
  K_DEFAULT_USDT_DP,
  K_ORDER_SIDE_BUY,
  K_ORDER_TYPE_LIMIT,
  K_ORDER_TYPE_MARKET,
  type PerpsOrder,
  type PerpsTrade,
  usePerpsFormatter,
} from 'modules/pro/core/public';
import {
  HelpSection,
  HistoryListLoader,
  HistoryRow,
  OrderStatus,
  RowFigure,
  writeMoment,
} from 'modules/pro/trade/history/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { getSideLabel } from '../trading/orders/SideBadge';
import { useMarketAssets } from '../trading/orders/useMarketAssets';
import { useTriggerText } from '../trading/orders/useTriggerText';
import { sumOfFees, writeExactly } from './figures';
import { useFills } from './queries';
import { TradeFigures } from './TradeFigures';

/** One order of the history, with every part that was filled. */
export default function PerpsHistoryOrderDetailScreen() {
  const { t, route } = useCommonProps<'PerpsHistoryOrderDetailScreen'>();
  // Not fetched again: the screen shows the order as it was when its row was pressed.
  const order = route.params.data;
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.order_details.title') });
  const fills = useFills(order);
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Detail order={order} fees={fills.data && sumOfFees(fills.data)} hasFills={Boolean(fills.data?.length)} />
        <Section of={fills} loading={<HistoryListLoader rows={1} />}>
          {(trades) => <Fills trades={trades} />}
        </Section>
        <HelpSection
          id={order.order_id}
          labelId="history.detail.label.order_id"
          desc="history.help_center.order.description"
          testID="btn-need-help"
        />
      </StyledScrollView>
    </ScreenContainer>
  );
}

/**
 * A trigger order is named after the kind of order it sets off: a limit trigger that sells reads
 * as a limit sell. What isn't a limit order of either sort falls through to the market wording.
 */
const kindOf = ({ type, side }: PerpsOrder) => {
  const isBuy = side === K_ORDER_SIDE_BUY;
  if (type === K_ORDER_TYPE_LIMIT || isLimitTriggerOrder(type)) {
    return isBuy ? 'pro.futures.order.type.limit_order_buy' : 'pro.futures.order.type.limit_order_sell';
  }
  return isBuy ? 'pro.futures.order.type.market_order_buy' : 'pro.futures.order.type.market_order_sell';
};

/**
 * While the fills are loading, fees is undefined and hasFills is false; a total of zero is a value
 * of its own and not the same as missing.
 */
type DetailProps = { order: PerpsOrder; fees: ReturnType<typeof sumOfFees>; hasFills: boolean };

/**
 * The fee row has three forms: a dash while there is no total, the bare number if the order has no
 * fills, and the settlement asset before the number otherwise. The filter on Boolean drops the
 * false that hasFills leaves in the first place. A total of zero still counts as known, since a
 * big number object is truthy.
 */
function Detail({ order, fees, hasFills }: DetailProps) {
  const { t } = useCommonProps();
  const { formatPrice, formatQuantity } = usePerpsFormatter();
  // An order without cum_size is treated as one of which nothing has been filled.
  const { symbol, side, type, size, cum_size = '0', avg_price, created_at } = order;
  const { underlying, settlement } = useMarketAssets(symbol);
  // Undefined where the order has no trigger to show, and the row is then left out.
  const trigger = useTriggerText(order);
  const ink = side === K_ORDER_SIDE_BUY ? 'inkSuccess' : 'inkDanger';
  const currency = { currency: settlement };
  const filled = `${underlying} ${formatQuantity(symbol, cum_size)}`;
  // Decides between "filled" and "filled / size". A limit order of size 2 with 0.5 filled shows
  // both figures, while a market buy with 0.5 filled shows just that. The test is against
  // undefined, so a size of zero would still be written.
  const isWholeAmountUnknown = size === undefined || (type === K_ORDER_TYPE_MARKET && side === K_ORDER_SIDE_BUY);
  return (
    <>
      <Box mb="m">
        <Text variant="h2" color={ink} accessibilityRole="header">
          {t(getSideLabel(order))}
        </Text>
        <Text variant="label14" color="inkSecondary">
          {symbol}
        </Text>
      </Box>
      <LabelValue label={t('pro.tx_details.time.label')} value={writeMoment(created_at)} />
      <LabelValue label={t('history.detail.label.order_id')} value={order.order_id} isAbleToCopyValue />
      <LabelValue
        label={t('pro.tx_details.type.label')}
        value={
          <Text variant="label14" color={ink} textAlign="right">
            {t(kindOf(order))}
          </Text>
        }
      />
      <LabelValue
        label={t('pro.tx_details.status.label')}
        valueWidth={2}
        value={
          <Box alignItems="flex-end">
            <OrderStatus of={order} variant="label14" hasPercentage />
          </Box>
        }
      />
      {!isMarketTriggerOrder(type) && (
        <LabelValue
          label={t(isWholeAmountUnknown ? 'pro.tx_details.filled.label' : 'pro.tx_details.filled_amount.label')}
          value={isWholeAmountUnknown ? filled : `${filled} / ${formatQuantity(symbol, size)}`}
        />
      )}
      <LabelValue
        label={t('pro.tx_details.avg_price.label', currency)}
        value={avg_price === undefined ? '-' : `${settlement} ${formatPrice(symbol, avg_price)}`}
      />
      {trigger !== undefined && <LabelValue label={t('pro.futures.tx_details.trigger_price.label')} value={trigger} />}
      <LabelValue
        label={t('pro.tx_details.fee.label', currency)}
        value={
          <Text variant="label14" textAlign="right" testID="lbl-fee">
            {fees ? [hasFills && settlement, fees.toFormat(K_DEFAULT_USDT_DP)].filter(Boolean).join(' ') : '-'}
          </Text>
        }
      />
    </>
  );
}

/**
 * The negative margin undoes the scroll view's padding of 16, so the rows reach the screen's edges
 * while the heading keeps its own inset. Rows are keyed by their position, so a key belongs to a
 * place in the array and not to a particular trade.
 */
function Fills({ trades }: { trades: PerpsTrade[] }) {
  const { t } = useCommonProps();
  return (
    <Box mt="xl" mx={-16}>
      <Text variant="label14" fontFamily="Inter-SemiBold" accessibilityRole="header" px="m">
        {t('pro.tx_details.trade.title')}
      </Text>
      {trades.map((trade, place) => (
        <Fill key={place} trade={trade} />
      ))}
    </Box>
  );
}

/**
 * The fee of a single fill goes through writeExactly, while the total above is cut to
 * K_DEFAULT_USDT_DP decimals, so the two can differ in their last digits. A missing fee gives a
 * dash, a fee of zero is written out, and a missing fee_type leaves its part of the label empty.
 */
function Fill({ trade }: { trade: PerpsTrade }) {
  const { t } = useCommonProps();
  const { symbol, traded_at, fee, fee_type } = trade;
  const { settlement } = useMarketAssets(symbol);
  return (
    <HistoryRow moment={traded_at}>
      <TradeFigures trade={trade}>
        <RowFigure
          label={t('pro.futures.trade_history.fee.label', { 'Maker/Taker': fee_type ?? '' })}
          value={fee === undefined ? '-' : `${settlement} ${writeExactly(bn(fee))}`}
          testID="lbl-fill-fee"
        />
      </TradeFigures>
    </HistoryRow>
  );
}
