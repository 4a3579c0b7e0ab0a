/*
 * Draws two tabs of equal width over a two-coloured ground and reports the side that was pressed.
 * It keeps no state: the highlight follows `value`, so the parent has to pass the new side back.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { memo } from 'react';
import type { OrderSide } from '../orderForm/entry';
import { TRADE_FORM_TEST_LABELS } from '../testIds';

/**
 * The order here is the order on screen. The ground has its success colour on the left, so BUY has
 * to stay first.
 */
const sides = [
  { side: 'BUY', key: 'pro.order_form.buy.tab', testID: TRADE_FORM_TEST_LABELS.BTN_SWITCH_BUY },
  { side: 'SELL', key: 'pro.order_form.sell.tab', testID: TRADE_FORM_TEST_LABELS.BTN_SWITCH_SELL },
] as const;

type Props = {
  value: OrderSide;
  onPress: (side: OrderSide) => void;
  /** In place of "Buy" and "Sell". */
  labels?: Record<OrderSide, string>;
};

/** Buy or sell: the border between the two leans, so that each half reads as a whole. */
export const OrderSideSwitcher = memo(function OrderSideSwitcher({ value, onPress, labels }: Props) {
  const { t } = useTranslation();
  // The lean comes from an oversized box, turned by 25 degrees and clipped by `overflow`. It
  // covers the right half: for BUY the row is coloured and the box is plain, for SELL it is the
  // other way round.
  return (
    <Box
      flexDirection="row"
      height={36}
      borderRadius="xxs"
      overflow="hidden"
      bg={value === 'BUY' ? 'successPrimary' : 'canvasSecondary'}
      role="tablist"
    >
      <Box
        position="absolute"
        top={-75}
        right={-12}
        width="50%"
        height={150}
        bg={value === 'SELL' ? 'dangerPrimary' : 'canvasSecondary'}
        style={{ transform: [{ rotate: '25deg' }] }}
      />
      {sides.map(({ side, key, testID }) => (
        <TouchableOpacity
          key={side}
          flex={1}
          alignItems="center"
          justifyContent="center"
          onPress={() => onPress(side)}
          testID={testID}
          accessibilityRole="tab"
          accessibilityState={{ selected: side === value }}
        >
          <Text variant="label12" fontFamily="Inter-SemiBold" color={side === value ? 'staticLight' : 'inkTertiary'}>
            {labels?.[side] ?? t(key)}
          </Text>
        </TouchableOpacity>
      ))}
    </Box>
  );
});
