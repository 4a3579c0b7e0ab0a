/*
 * Lists the followed futures markets on the home screen and logs a tap on one of them. The
 * provider wraps the list and shows the placeholder until it can render it; the section then picks
 * between loading, failure, emptiness and the rows.
 */
import { useIsFocused } from '@react-navigation/native';
import { FuturesMarketCard } from 'modules/futures/market/public';
import { RetailPerpsMarketProvider, StalePrices } from 'modules/pro/core/live/public';
import {
  MarketFilterCategoryEmptyState,
  ProWatchlistCategory,
  useProWatchlistItem,
} from 'modules/pro/markets/list/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { Box } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useCallback } from 'react';

const K_TRACKING_DOVRA_PAGE_HOME_CLICK_FUTURES_WATCHLIST_ITEM = 'Page - Home: Click Futures Watchlist Token';

/**
 * Shared by the provider and the section, so the placeholder looks the same while the one hands
 * over to the other.
 */
const loading = (
  <Box px="m">
    <RowShapes length={3} />
  </Box>
);

/** The futures markets that the customer follows, in the order that they gave them. */
export default function HomeFuturesWatchlistScene() {
  return (
    <RetailPerpsMarketProvider loading={loading}>
      <Markets />
    </RetailPerpsMarketProvider>
  );
}

/**
 * A component of its own because its hooks have to run beneath the provider, not beside it.
 */
function Markets() {
  const { logEvent } = useTracking();
  // The live flag follows the screen's focus, so it turns off while another screen is in front.
  const markets = useProWatchlistItem({
    category: ProWatchlistCategory.PERPS,
    keepWatchlistOrder: true,
    isLive: useIsFocused(),
  });
  // Stays the same function between renders, so a price change doesn't hand each card a new
  // onPress.
  const track = useCallback(
    (symbol: string) => logEvent(K_TRACKING_DOVRA_PAGE_HOME_CLICK_FUTURES_WATCHLIST_ITEM, { symbol }),
    [logEvent],
  );
  return (
    <Section
      of={markets}
      loading={loading}
      failed={(retry) => <ErrorCard ctaAction={retry} style={{ marginHorizontal: 16 }} />}
      empty={<MarketFilterCategoryEmptyState />}
    >
      {(rows) => (
        <>
          <StalePrices />
          {rows.map((market) => (
            <FuturesMarketCard key={market.symbol} {...market} onPress={track} />
          ))}
        </>
      )}
    </Section>
  );
}
