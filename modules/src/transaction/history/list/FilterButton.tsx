/*
 * Opens the filter screen with the filter now in force, so that its draft starts from there, and
 * shows how many fields are set. The count comes from the caller and is not derived from the
 * filter here, so both must be passed in step.
 */
import type { TransactionHistoryFilter } from 'modules/records/public';
import { useTranslation } from 'packages/i18n';
import { Filter } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';

/** Leads to the filter, and says how much of it is in force. */
export function FilterButton({ filter, count }: { filter?: TransactionHistoryFilter; count: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // With a count of 2 the spoken label ends in "2" and the badge shows it. With 0 the label is the
  // bare title, as trim removes the space left by join. The badge tests count > 0 because a bare 0
  // outside a Text breaks React Native.
  return (
    <IconButton
      accessibilityLabel={[t('history.filter.header'), count || ''].join(' ').trim()}
      onPress={() => void navigationService.navigate('TransactionHistoryFilterScreen', filter)}
      {...createTestProps('icon-filter-transaction-history')}
    >
      <Filter color={colors.inkPrimary} />
      {count > 0 && (
        <Box
          position="absolute"
          top={2}
          right={2}
          width={16}
          height={16}
          borderRadius="full"
          alignItems="center"
          justifyContent="center"
          bg="alertDanger"
        >
          <Text variant="label10" fontFamily="Inter-SemiBold" color="staticLight">
            {count}
          </Text>
        </Box>
      )}
    </IconButton>
  );
}
