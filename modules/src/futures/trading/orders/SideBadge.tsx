/*
 * Names an order's purpose and direction, and draws that as a colored badge. `getSideLabel` only
 * picks a translation key, which `SideBadge` translates, so the label passed to the badge must be
 * a key and not finished text.
 */
import {
  isStopLossTrigger,
  isStopOrderTrigger,
  isTakeProfitTrigger,
  K_ORDER_SIDE_BUY,
  type PerpsOrder,
} from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

type SidedOrder = Pick<PerpsOrder, 'side' | 'type' | 'client_order_link_id'>;

/** The key of the words for what an order is there for, and which way it goes. */
export function getSideLabel({ side, type, client_order_link_id: linkId }: SidedOrder): string {
  // Goes by the side of the order, not of a position: a take profit that sells gets the short
  // wording.
  const isLong = side === K_ORDER_SIDE_BUY;
  // The first match wins, so a stop order is named as such before the stop loss check sees it.
  if (isStopOrderTrigger(type, linkId)) {
    return isLong ? 'pro.futures.stop_order.long.label' : 'pro.futures.stop_order.short.label';
  }
  if (isTakeProfitTrigger(type)) {
    return isLong ? 'pro.futures.tpsl.badge.tp_long' : 'pro.futures.tpsl.badge.tp_short';
  }
  if (isStopLossTrigger(type, linkId)) {
    return isLong ? 'pro.futures.tpsl.badge.sl_long' : 'pro.futures.tpsl.badge.sl_short';
  }
  // What matches none of the triggers is a plain order.
  return isLong ? 'pro.futures.badge.long' : 'pro.futures.badge.short';
}

export function SideBadge({ isLong, label }: { isLong: boolean; label: string }) {
  const { t } = useTranslation();
  return (
    <Box px="xxs" borderRadius="xxs" bg={isLong ? 'subduedSuccess' : 'subduedDanger'}>
      <Text variant="label12" color={isLong ? 'inkSuccess' : 'inkDanger'}>
        {t(label)}
      </Text>
    </Box>
  );
}
