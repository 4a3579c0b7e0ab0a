import {
  K_PERPS_TAB_KEY,
  K_SPOT_TAB_KEY,
  K_WATCHLIST_TAB_KEY,
  usePerpsConfigExperiment,
} from 'modules/pro/core/public';
import { Box, Text } from 'packages/tessel-ui';

const tabs = [
  { key: K_WATCHLIST_TAB_KEY, title: 'market.tag.my_watchlist' },
  { key: K_SPOT_TAB_KEY, title: 'pro.futures.tab.spot' },
  { key: K_PERPS_TAB_KEY, title: 'pro.futures.tab.futures' },
];
const SPOT = 1;

/** Where a tab stands. A name that none has means the pairs. */
export function getMarketTabIndex(name: string | undefined): number {
  const index = tabs.findIndex(({ key }) => key === name);
  return index < 0 ? SPOT : index;
}

/** What the exchange wants to say of futures, beside the name of their tab. */
export function usePerpsTabTag() {
  const { tabText } = usePerpsConfigExperiment();
  return tabText ? (
    <Box bg="subduedProduct" borderRadius="xxs" px="xxs" py={2}>
      <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
        {tabText}
      </Text>
    </Box>
  ) : undefined;
}

export function useMarketTabs() {
  const badge = usePerpsTabTag();
  return tabs.map((tab) => (tab.key === K_PERPS_TAB_KEY ? { ...tab, badge } : tab));
}
