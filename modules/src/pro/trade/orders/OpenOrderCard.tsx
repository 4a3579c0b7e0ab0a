/*
 * Lays out one order as a card with a ring, pair, side, type and figures, for the open orders and
 * for the history alike. The flag isOrderHistory changes the test ids and adds the total, while a
 * cancel button appears only where a handler is given. Figures come as decimal text and are
 * written by one helper, which puts a dash for what can't be read.
 */
import { filledPercent, K_ORDER_TYPE_MARKET } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { Trash } from 'packages/icons/Trash';
import { Box, IconButton, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { readDecimalText } from 'packages/utils/readAmount';
import { memo, type ReactNode } from 'react';
import { ORDER_HISTORY_TEST_LABELS } from '../history/testIds';
import { TRADE_OPEN_ORDER_TEST_LABELS } from '../testIds';
import { writeMoment } from '../writeMoment';
import { CircleProgressBar } from './CircleProgressBar';
import { averagePriceOf, type SpotOrder } from './spotOrder';

type Props = {
  /**
   * The card only reads the order; cancelling is left to whoever gives the handler.
   */
  order: SpotOrder;
  /** The row's place in its list. */
  index: number;
  /**
   * Adds the line with what the order came to, and picks the history's test ids.
   */
  isOrderHistory?: boolean;
  /** What has become of an order in the history. */
  status?: ReactNode;
  /**
   * Dims the cancel button and disables it, so a second press can't start another request
   * meanwhile.
   */
  isCancelling?: boolean;
  /**
   * Without it there is no button, and the top row keeps no room for one.
   */
  onPressCancel?: () => void;
  /**
   * For a press on the card itself; the cancel button doesn't set it off.
   */
  onPress?: () => void;
  testID?: string;
};

/** A figure that isn't known must not read as 0. */
const write = (figure?: string) => readDecimalText(figure)?.toFormat() ?? '-';

/** An order, how much of it is filled, and the way to cancel it. */
export const OpenOrderCard = memo(function OpenOrderCard({
  order,
  index,
  isOrderHistory = false,
  status,
  isCancelling = false,
  onPressCancel,
  onPress,
  testID,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { side, type, symbol, size, cum_size, cum_value, price, created_at } = order;
  // 'BTC-IDR' gives BTC and IDR. A symbol without a dash leaves the quote empty instead of
  // undefined.
  const [base = '', quote = ''] = symbol.split('-');
  const isBuy = side === 'BUY';
  // A market order has no price of its own to show, so its average price takes that place.
  const isMarket = type === K_ORDER_TYPE_MARKET;
  // Counted up to 100 for the text and divided by 100 for the ring: 25 reads as (25%) and fills
  // 0.25.
  const percent = filledPercent(order);
  // Puts the row's index where the id says $index, so that rows in one list can be told apart.
  // Only the first such mark is replaced.
  const numbered = (id: string) => id.replace('$index', String(index));
  // Only the ids that differ between the two lists stand here; the pair and the percentage use the
  // same id in both.
  const ids = isOrderHistory
    ? {
        type: ORDER_HISTORY_TEST_LABELS.TXT_ORDERHISTORY_TYPE,
        time: ORDER_HISTORY_TEST_LABELS.TXT_ORDERHISTORY_DATE,
        price: ORDER_HISTORY_TEST_LABELS.TXT_ORDERHISTORY_PRICE,
        filled: ORDER_HISTORY_TEST_LABELS.TXT_ORDERHISTORY_AMOUNT,
        total: ORDER_HISTORY_TEST_LABELS.TXT_ORDERHISTORY_AMOUNT_TOTAL,
      }
    : {
        type: TRADE_OPEN_ORDER_TEST_LABELS.LBL_TYPE,
        time: TRADE_OPEN_ORDER_TEST_LABELS.LBL_TIME,
        price: TRADE_OPEN_ORDER_TEST_LABELS.LBL_PRICE,
        filled: TRADE_OPEN_ORDER_TEST_LABELS.LBL_AMOUNT_FILL,
        total: TRADE_OPEN_ORDER_TEST_LABELS.LBL_AMOUNT_TOTAL,
      };

  // The cancel button lies over the top right corner, so the first row is padded there to keep a
  // status from running under it. A missing cum_size is written as 0, nothing filled, where other
  // missing figures get a dash; a missing size leaves out the part after the slash.
  return (
    <Box borderBottomWidth={1} borderColor="borderSecondary">
      <TouchableHighlight borderRadius="none" px="m" py="s" gap="xxs" onPress={onPress} testID={testID}>
        <Box flexDirection="row" alignItems="center" gap="xs" pr={onPressCancel ? 'xxxl' : 'none'}>
          <CircleProgressBar
            percentage={percent / 100}
            primaryColor={isBuy ? colors.alertSuccess : colors.alertDanger}
            secondaryColor={colors.canvasOutline}
          />
          <Box flex={1}>
            <Text
              variant="label14"
              fontFamily="Inter-SemiBold"
              testID={numbered(ORDER_HISTORY_TEST_LABELS.TXT_ORDERHISTORY_PAIR)}
            >
              {`${base}/${quote}`}
            </Text>
            <Text variant="label12" color={isBuy ? 'inkSuccess' : 'inkDanger'} testID={numbered(ids.type)}>
              {`${t(isBuy ? 'pro.order_form.buy.tab' : 'pro.order_form.sell.tab')} · ${t(
                isMarket ? 'pro.order_form.market_order' : 'pro.order_form.limit_order',
              )}`}
            </Text>
          </Box>
          {status}
        </Box>
        <Line label={t('pro.order_form.price.label')}>
          <Text variant="label12" fontFamily="Inter-Medium" testID={numbered(ids.price)}>
            {`${write(isMarket ? averagePriceOf(order) : price)} ${quote}`}
          </Text>
        </Line>
        <Line label={t('pro.order.filled.label')}>
          <Text variant="label12" fontFamily="Inter-Medium" textAlign="right" flexShrink={1}>
            <Text testID={numbered(ids.filled)}>{write(cum_size ?? '0')}</Text>
            {size && (
              <Text color="inkTertiary" testID={numbered(ids.total)}>
                {` / ${write(size)}`}
              </Text>
            )}
            {` ${base} `}
            <Text color="inkTertiary" testID={numbered(TRADE_OPEN_ORDER_TEST_LABELS.LBL_PERCENTAGE)}>
              {`(${percent}%)`}
            </Text>
          </Text>
        </Line>
        {isOrderHistory && (
          <Line label={t('pro.order_form.total.label')}>
            <Text variant="label12" fontFamily="Inter-Medium">{`${write(cum_value)} ${quote}`}</Text>
          </Line>
        )}
        <Line label={t('pro.order.placed.label')}>
          <Text variant="label12" color="inkSecondary" testID={numbered(ids.time)}>
            {writeMoment(created_at)}
          </Text>
        </Line>
      </TouchableHighlight>
      {onPressCancel && (
        // Beside the card's own press, not within it.
        <Box position="absolute" top={8} right={8}>
          <IconButton
            disabled={isCancelling}
            opacity={isCancelling ? 0.4 : 1}
            onPress={onPressCancel}
            accessibilityLabel={t('pro.order.cancel.label', { market: `${base}/${quote}` })}
            testID={numbered(TRADE_OPEN_ORDER_TEST_LABELS.BTN_CANCEL)}
          >
            <Trash width={20} height={20} color={colors.inkTertiary} />
          </IconButton>
        </Box>
      )}
    </Box>
  );
});

/**
 * Stands below the card that uses it, which works because the card reads it only when it renders,
 * after the whole module has run.
 */
const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="m">
    <Text variant="label12" color="inkTertiary">
      {label}
    </Text>
    {children}
  </Box>
);
