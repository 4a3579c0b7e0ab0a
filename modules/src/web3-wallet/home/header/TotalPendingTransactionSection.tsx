/*
 * Draws one row with the number of pending transactions, which opens the transaction history when
 * pressed. The number comes from the parent; the row asks for nothing itself.
 */
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons/ChevronRight';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';

/** How many transactions are still under way; nothing while there is none, or nobody knows. */
export function TotalPendingTransactionSection({ total }: { total?: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Undefined and 0 both end here, so a total that is still loading never shows as an empty badge.
  // It stands after the hooks, since React needs them to run in the same order at each render.
  if (!total) return null;
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={44}
      px="m"
      borderRadius="none"
      onPress={() => void navigationService.navigate('W3WTransactionHistoryScreen')}
      testID="btn-transaction-inprogress"
    >
      <Box width={8} height={8} borderRadius="full" bg="alertWarning" />
      <Text variant="label12" flex={1}>
        {t('web3.home.transaction_in_progress.status')}
      </Text>
      <Box bg="subduedWarning" borderRadius="xxs" px="xs" py={2}>
        <Text variant="label12" fontFamily="Inter-SemiBold" color="alertWarning">
          {total}
        </Text>
      </Box>
      <ChevronRight width={16} height={16} color={colors.inkTertiary} aria-hidden />
    </TouchableHighlight>
  );
}
