/*
 * Shows one waiting order as a row, with a button that cancels it laid over the corner. The row
 * and the button are siblings, not nested, so a press on the button doesn't also open the market.
 */
import type { PerpsOrder } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { Trash } from 'packages/icons/Trash';
import { Box, IconButton, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { memo } from 'react';
import { OrderRow } from '../orders/OrderRow';
import { useMutatePerpsCancelOrder } from './canceling';
import { openPerpsMarket } from './openPerpsMarket';

type Props = {
  order: PerpsOrder;
  /** The customer hides what they have. */
  isHidden?: boolean;
};

/** A futures order that still waits. A press opens its market; beside that it can be canceled. */
export const PerpsOpenOrderCard = memo(function PerpsOpenOrderCard({ order, isHidden }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // While a cancellation runs, the button is disabled and faded, which keeps a second press from
  // sending another. The row itself can still be pressed.
  const { cancel, isBusy } = useMutatePerpsCancelOrder(order);
  // This box is what the button's absolute position is measured from.
  return (
    <Box testID="card-open-order">
      <TouchableHighlight borderRadius="none" onPress={() => openPerpsMarket(order.symbol)}>
        <OrderRow order={order} isHidden={isHidden} />
      </TouchableHighlight>
      <Box position="absolute" right={8} bottom={4}>
        <IconButton
          disabled={isBusy}
          opacity={isBusy ? 0.4 : 1}
          onPress={() => void cancel()}
          accessibilityLabel={t('pro.order.cancel.label', { market: order.symbol })}
          testID="btn-cancel-order"
        >
          <Trash width={20} height={20} color={colors.inkTertiary} />
        </IconButton>
      </Box>
    </Box>
  );
});
