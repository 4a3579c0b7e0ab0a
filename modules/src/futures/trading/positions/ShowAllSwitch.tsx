/*
 * Holds the row with which a customer chooses between one market and all of them, and the hook
 * that reads this choice. The choice lives in the store and not in the row, so lists that use the
 * hook follow the same switch. Children are drawn at the end, after the label that takes the spare
 * width.
 */
import { usePerpsStore } from 'modules/pro/core/public';
import { Switch } from 'modules/shared/controls/Switch';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

export const useShowsAll = () => usePerpsStore(({ trade }) => trade.showAllMarket);

/** Chooses for all lists below a market whether they tell of the others, too. */
export function ShowAllSwitch({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={48}
      px="m"
      borderBottomWidth={1}
      borderColor="borderSecondary"
    >
      <Switch
        value={useShowsAll()}
        onChange={usePerpsStore.getState().trade.toggleShowAllMarket}
        testID="switch-all-market"
        accessibilityLabel={t('pro.trade.all_market.toggle')}
      />
      <Text variant="label12" flex={1}>
        {t('pro.trade.all_market.toggle')}
      </Text>
      {children}
    </Box>
  );
}
