/*
 * Draws the watchlist block of the home screen: a title with an edit button, two pills, the chosen
 * list and a way to all markets. One piece of state, the chosen tab, decides which list is mounted
 * and also travels as a parameter to the editor and the market screen, so both can open on the
 * same kind of market.
 */
import { useIsSwapWatchlistAndTopMovers } from 'modules/market/movers/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { lazy } from 'packages/navigation/lazy';
import { Box, Button, Pills, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_HOME_CLICK_EDIT_WATCHLIST } from 'packages/tracking/events';
import { useState } from 'react';
import { HomeSpotWatchlistList } from './HomeSpotWatchlistList';

/** With the streams that its prices come by. */
const HomeFuturesWatchlistScene = lazy(() => import('./HomeFuturesWatchlistScene'));

/**
 * The const assertion keeps the keys literal; the type of the tab state is derived from them, and
 * a third view would also need its own branch where the list is chosen.
 */
const views = [
  { key: 'SPOT', label: 'pro.futures.tab.spot' },
  { key: 'FUTURES', label: 'pro.futures.tab.futures' },
] as const;

/** The markets that the customer follows, with their prices of the moment. */
export function HomeMarketWatchlistSection() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // The block can stand in either of two places, and its outer margins depend on which: as the
  // second it drops the top margin and takes a larger bottom one.
  const isSecond = useIsSwapWatchlistAndTopMovers();
  // Lives as long as the section is mounted and isn't stored, so a new mount begins with SPOT.
  const [initialTab, setTab] = useState<(typeof views)[number]['key']>('SPOT');
  const edit = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_HOME_CLICK_EDIT_WATCHLIST);
    void navigationService.navigate('EditMarketWatchlistScreen', { initialTab });
  };
  return (
    <Box mt={isSecond ? 'none' : 's'} mb={isSecond ? 'xxxl' : 'm'}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" pl="m" pr="xs">
        <Text variant="h3" accessibilityRole="header">
          {t('home.section_title.watchlist')}
        </Text>
        <Button variant="tertiary" height={36} onPress={edit} testID="btn-edit-watchlist">
          {t('home.button.edit_watchlist')}
        </Button>
      </Box>
      <Box flexDirection="row" gap="xs" px="m" my="xs">
        {views.map(({ key, label }) => (
          <Pills key={key} selected={key === initialTab} onPress={() => setTab(key)}>
            {t(label)}
          </Pills>
        ))}
      </Box>
      {initialTab === 'SPOT' ? <HomeSpotWatchlistList /> : <HomeFuturesWatchlistScene />}
      <Button variant="tertiary" mx="m" onPress={() => void navigationService.navigate('MarketScreen', { initialTab })}>
        {t('home.button.all_assets')}
      </Button>
    </Box>
  );
}
