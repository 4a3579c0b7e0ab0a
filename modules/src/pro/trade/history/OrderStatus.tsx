/*
 * Shows a coloured circle and a text for the status that statusOf finds for an order. The status
 * picks a label and a colour from a table, and the filled percentage follows in brackets where it
 * is asked for.
 */
import {
  filledPercent,
  K_OPEN_ORDER_STATUS_CANCELED,
  K_OPEN_ORDER_STATUS_FILLED,
  K_OPEN_ORDER_STATUS_PARTIALLY_FILLED,
  K_OPEN_ORDER_STATUS_REJECTED,
  statusOf,
} from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { CircleV2 } from '../orders/CircleV2';

/**
 * The `undefined` in the type makes a lookup admit that a status may have no entry here.
 */
const looks: Record<string, { label: string; color: ColorToken; isHalf?: boolean } | undefined> = {
  [K_OPEN_ORDER_STATUS_CANCELED]: { label: 'pro.history.canceled.status', color: 'canvasSecondary' },
  [K_OPEN_ORDER_STATUS_REJECTED]: { label: 'pro.history.rejected.status', color: 'dangerPrimary' },
  [K_OPEN_ORDER_STATUS_PARTIALLY_FILLED]: {
    label: 'pro.history.partially_filled.status',
    color: 'productPrimary',
    isHalf: true,
  },
  [K_OPEN_ORDER_STATUS_FILLED]: { label: 'pro.history.filled.status', color: 'productPrimary' },
};

type Props = {
  /**
   * Taken from the two helpers themselves, so anything they both accept will do, not just a whole
   * order.
   */
  of: Parameters<typeof filledPercent>[0] & Parameters<typeof statusOf>[0];
  hasPercentage?: boolean;
  variant?: 'label12' | 'label14';
};

/** What has become of an order, and how much of it was filled. */
export function OrderStatus({ of: order, hasPercentage = false, variant = 'label12' }: Props) {
  const { t } = useTranslation();
  // A status without an entry gives no label, the neutral colour and no half circle, instead of an
  // error.
  const { label, color = 'canvasSecondary', isHalf } = looks[statusOf(order)] ?? {};
  // Parts that are missing are dropped before joining, so no stray space is left: a label 'Filled'
  // with 40 percent reads 'Filled (40%)', and without the percentage just 'Filled'.
  return (
    <Box flexDirection="row" alignItems="baseline" gap="xxs">
      <CircleV2 primaryColor={color} isHalf={isHalf} />
      <Text variant={variant} textAlign="right" flexShrink={1}>
        {[label && t(label), hasPercentage && `(${filledPercent(order)}%)`].filter(Boolean).join(' ')}
      </Text>
    </Box>
  );
}
