import { useTranslation } from 'packages/i18n';
import { DCA } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { getFormattedDate } from 'packages/utils/getFormattedDate';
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
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  const { created_at, amount, status, total_order: total, failed_order: failed } = order;
  const isBought = status === 'all_success' || status === 'partial_success';
  const { date, month, time } = getFormattedDate(new Date(created_at), i18n.language);
  const note = notes[status];
  return (
    <Box flexDirection="row" alignItems="center" gap="s" minHeight={64} px="m" py="xs" testID="row-purchase">
      <DCA width={20} height={20} color={colors[isBought ? 'productPrimary' : 'alertDanger']} aria-hidden />
      <Box flex={1}>
        <Text>{t(isBought ? 'dca.confirmation.success.history' : 'dca.confirmation.failed.history')}</Text>
        <Text variant="label12" color="inkTertiary">
          {`${date} ${month}, ${time}`}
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
