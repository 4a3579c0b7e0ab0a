/*
 * Shows the market lists and a search in the drawer beside a trade page. The drawer status decides
 * whether the content is mounted at all, and it sends out the events that hide or reveal the tab
 * bar. Inside, the search text picks between the search results and the tabs, and choosing a
 * market in either one closes the drawer.
 */
import { type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer';
import { DrawerActions } from '@react-navigation/native';
import { InAppAnnouncementList } from 'modules/announcements/public';
import {
  K_APP_ANNOUNCEMENT_PRO_MARKET_SCREEN,
  K_DRAWER_SIZE,
  K_HIDE_TAB_EVENT,
  K_PERPS_TAB_KEY,
  K_REVEAL_TAB_EVENT,
  K_SPOT_TAB_KEY,
  proEvent,
} from 'modules/pro/core/public';
import { AssetPairSearchTextInput } from 'modules/shared/form/AssetPairSearchTextInput';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useSettled } from 'packages/utils/useSettled';
import { memo, useCallback, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MarketSearchList } from '../search/MarketSearchList';
import { SpotAndPerpsMarket } from './SpotAndPerpsMarket';

/** Beside a trade page: all markets, to go on with another one. */
export function ProMarketDrawerV2({ state }: DrawerContentComponentProps) {
  const isOpen = useDrawerStatus() === 'open';
  // Runs on mount as well, so a drawer that starts closed sends the reveal event at once. The
  // keyboard is dismissed on closing because the search field may still have the focus.
  useEffect(() => {
    proEvent.next({ name: isOpen ? K_HIDE_TAB_EVENT : K_REVEAL_TAB_EVENT });
    if (!isOpen) Keyboard.dismiss();
  }, [isOpen]);
  // By the same road as the next market: the pages then change once for both.
  const close = useCallback(
    () => void navigationService.dispatch({ ...DrawerActions.closeDrawer(), target: state.key }),
    [state.key],
  );
  // The first route of the navigator tells which trade page the drawer lies beside, and so which
  // tab it opens on.
  const tab = state.routeNames[0] === 'PerpsTradeScreen' ? K_PERPS_TAB_KEY : K_SPOT_TAB_KEY;
  // A closed drawer follows no prices, and each opening begins anew. It slides away with what it shows.
  const wasOpen = useSettled(isOpen);
  // On closing, `isOpen` turns false at once while `wasOpen` lags behind, which keeps the content
  // for the slide. Unmounting afterwards is what clears the search text and the chosen tab.
  return isOpen || wasOpen ? <Content marketTab={tab} close={close} /> : null;
}

const Content = memo(function Content({ marketTab, close }: { marketTab: string; close: () => void }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const width = useColumnWidth() * K_DRAWER_SIZE;
  // Made once per opening. `SpotAndPerpsMarket` takes each new record as a new visit, so one built
  // at every render would throw the customer back to the first tab.
  const [visit] = useState({ marketTab });
  const [search, setSearch] = useState('');
  // The raw text picks the view, so clearing the field brings the tabs back directly, while the
  // search list gets only the settled keyword.
  const keyword = useSettled(search);
  return (
    <Box flex={1} bg="canvasPrimary" style={{ paddingTop: top }}>
      <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_PRO_MARKET_SCREEN} width={width} />
      <Text variant="h3" accessibilityRole="header" mx="m" mt="m" mb="xxxs">
        {t('pro.market.header')}
      </Text>
      <AssetPairSearchTextInput
        value={search}
        onChangeText={setSearch}
        placeholderText={t('general.placeholder.search_asset')}
        showCancelButton={false}
        testID="et-search"
      />
      {search ? (
        <MarketSearchList searchKeyword={keyword} isLogoVisible={false} onPressToken={close} />
      ) : (
        <SpotAndPerpsMarket visit={visit} width={width} isInDrawer onPressToken={close} />
      )}
    </Box>
  );
});
