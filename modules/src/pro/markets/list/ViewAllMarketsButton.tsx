/*
 * Draws a link that opens the Pro market screen from a shorter list. A press first stores the tab
 * as the default one and then navigates with the tab and the pill as route params.
 */
import { K_STORAGE_MARKET_DEFAULT_TAB_KEY } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons/ChevronRight';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import type { MarketFilter } from './marketList';

/** Leads from a few markets to all of them, on the same tab and with the same pill. */
export function ViewAllMarketsButton({ marketTab, filterTab }: { marketTab: string; filterTab?: MarketFilter }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      alignSelf="center"
      gap="xxxs"
      p="s"
      onPress={() => {
        // The market screen reads this key when it is opened without a `marketTab`, so a later
        // plain visit comes back to the same tab. The pill isn't stored and lasts only as long as
        // the params.
        defaultKVStore.set(K_STORAGE_MARKET_DEFAULT_TAB_KEY, marketTab);
        void navigationService.navigate('ProMarketScreen', { marketTab, filterTab });
      }}
      {...createTestProps('btn-view-all-markets')}
    >
      <Text fontFamily="Inter-SemiBold" color="productPrimary">
        {t('pro.futures.home.view_all_markets.label')}
      </Text>
      <ChevronRight width={16} height={16} color={colors.productPrimary} />
    </TouchableOpacity>
  );
}
