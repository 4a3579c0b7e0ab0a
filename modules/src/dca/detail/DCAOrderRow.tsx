/*
 * Draws one purchase as a row: icon and wording by its outcome, the time, the rupiah, and a note
 * where the status has one. Everything is read from the order, and memo skips drawing again while
 * the list hands over the same order object.
 */
import { useTranslation } from 'packages/i18n';
import { DCA } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { writeDate } from 'packages/utils/writeDate';
import { memo } from 'react';
import type { DCAOrder, DCAOrderStatus } from '../records';

/** What there is to say about a purchase beside that it went well, or didn't. */
const notes: Partial<Record<DCAOrderStatus, string>> = {
  partial_success: 'dca.failed.some_bought.label',
  insufficient_balance: 'dca.failed.insufficient_balance.label',
  unsupported_asset: 'dca.maintenance.history',
};

/** One purchase of a plan. */
export const DCAOrderRow = memo(function DCAOrderRow({ order }: { order: DCAOrder }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { created_at, amount, status, total_order: total, failed_order: failed } = order;
  // A partial purchase counts as bought, and its note tells how much went through. Any status but
  // these two is drawn as failed.
  const isBought = status === 'all_success' || status === 'partial_success';
  // Undefined for a status without an entry, such as all_success, and then no note is drawn. With
  // a total_order of 5 and a failed_order of 2, the text gets '3' as amount and '5' as total.
  const note = notes[status];
  return (
    <Box flexDirection="row" alignItems="center" gap="s" minHeight={64} px="m" py="xs" testID="row-purchase">
      <DCA width={20} height={20} color={colors[isBought ? 'productPrimary' : 'alertDanger']} aria-hidden />
      <Box flex={1}>
        <Text>{t(isBought ? 'dca.confirmation.success.history' : 'dca.confirmation.failed.history')}</Text>
        <Text variant="label12" color="inkTertiary">
          {writeDate(created_at, 'D MMM, HH:mm')}
        </Text>
      </Box>
      <Box alignItems="flex-end" gap={2}>
        <Text fontFamily="Inter-Medium" color={isBought ? 'inkPrimary' : 'inkTertiary'}>
          {`Rp ${formatIDRAmount(amount)}`}
        </Text>
        {note && (
          <Box bg="canvasSecondary" borderRadius="full" px="xs" py={2}>
            <Text variant="label12" color="inkTertiary">
              {t(note, { amount: String(total - failed), total: String(total) })}
            </Text>
          </Box>
        )}
      </Box>
    </Box>
  );
});
