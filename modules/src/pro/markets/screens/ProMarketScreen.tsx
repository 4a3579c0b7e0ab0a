/*
 * Puts the announcements, a search field and the market tabs on one screen. The field only leads
 * to the search screen; nothing is typed here. Route params and the stored tab are merged into one
 * visit record, which tells the tabs where to begin.
 */
import { InAppAnnouncementList } from 'modules/announcements/public';
import { PerpsDepositNudgeProvider } from 'modules/futures/guard/public';
import { K_APP_ANNOUNCEMENT_PRO_MARKET_SCREEN, K_STORAGE_MARKET_DEFAULT_TAB_KEY } from 'modules/pro/core/public';
import { AssetPairSearchTextInput } from 'modules/shared/form/AssetPairSearchTextInput';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { useMemo } from 'react';
import { type MarketFilter, marketFilters } from '../list/marketList';
import { SpotAndPerpsMarket } from './SpotAndPerpsMarket';

/** The Market tab of Pro. It opens where the customer left it, unless they are led to a tab or a pill. */
export default function ProMarketScreen() {
  const { t } = useTranslation();
  const { params } = useCommonProps<'ProMarketScreen'>().route;
  // Tied to `params`, so new params make a new record and move the tabs, while other renders leave
  // the customer where they are.
  const visit = useMemo(() => {
    const filterTab = params?.filterTab as MarketFilter | undefined;
    // A tab in the params wins over the stored one, and with neither the pairs are shown. An
    // unknown pill is dropped, which leaves the list at all markets.
    return {
      marketTab: params?.marketTab ?? defaultKVStore.getString(K_STORAGE_MARKET_DEFAULT_TAB_KEY),
      filterTab: filterTab && marketFilters.includes(filterTab) ? filterTab : undefined,
    };
  }, [params]);
  return (
    <ScreenContainer safeAreaBottom={false} enableFocusAwareStatusBar>
      <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_PRO_MARKET_SCREEN} />
      <AssetPairSearchTextInput
        placeholderText={t('general.placeholder.search_asset')}
        onPressButton={() => void navigationService.navigate('ProMarketSearchScreen')}
      />
      <PerpsDepositNudgeProvider>
        <SpotAndPerpsMarket visit={visit} />
      </PerpsDepositNudgeProvider>
    </ScreenContainer>
  );
}
