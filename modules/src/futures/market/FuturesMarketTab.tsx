/*
 * Lists the futures markets with a search field above them. The outer component provides the live
 * market context, and the inner one reads the markets beneath it, filters them by the settled
 * search text and gives the result to the list. When no row is left, Section decides between
 * loading, failure and an empty search. A press on a card is logged with its symbol.
 */
import { useIsFocused } from '@react-navigation/native';
import { RetailPerpsMarketProvider, StalePrices } from 'modules/pro/core/live/public';
import { type ProMarketListItem, searchMarkets, usePerpsMarketListData } from 'modules/pro/markets/list/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useFakeRefresh } from 'modules/shared/screen/useFakeRefresh';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { RefreshControl } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, SearchBar } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useSettled } from 'packages/utils/useSettled';
import { useCallback, useMemo, useState } from 'react';
import { FuturesMarketCard } from './FuturesMarketCard';

const K_TRACKING_DOVRA_RETAIL_MARKET_PAGE_CLICK_FUTURES_MARKET =
  'Retail Market Page - Click futures market on futures market tab in the retail market page';

/**
 * Used by the provider and by the list's Section, so the placeholder looks the same while either
 * of them waits.
 */
const loading = (
  <Box px="m">
    <RowShapes length={7} />
  </Box>
);

/** All futures markets, for who trades in the retail area. */
export default function FuturesMarketTab({ isOpen }: { isOpen: boolean }) {
  // Two components are needed here: the hooks of FuturesMarkets have to run below the provider,
  // not in the component that renders it.
  return (
    <RetailPerpsMarketProvider loading={loading}>
      <FuturesMarkets isOpen={isOpen} />
    </RetailPerpsMarketProvider>
  );
}

/**
 * The symbol is the row's key, so each market may appear once in the list.
 */
const symbolOf = ({ symbol }: ProMarketListItem) => symbol;

function FuturesMarkets({ isOpen }: { isOpen: boolean }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const [search, setSearch] = useState('');
  // The field shows `search` at once, while the filter and the message for an empty search go by
  // `keyword`.
  const keyword = useSettled(search);
  // The screen can have focus while another tab is open, hence both conditions. useIsFocused has
  // to stand first: after `isOpen &&` it would be skipped for a closed tab, and the order of hooks
  // would change between renders.
  const markets = usePerpsMarketListData('VOL_DESC', useIsFocused() && isOpen);
  // Missing data stays undefined instead of becoming an empty list. Section gets this filtered
  // list along with the rest of the query, so it can tell "not loaded" from "nothing found".
  const found = useMemo(() => markets.data && searchMarkets(markets.data, keyword), [markets.data, keyword]);
  const { isRefreshing, refresh } = useFakeRefresh();
  // Keeps its identity between renders, as does `renderItem` that depends on it. The memoized
  // cards rely on that to skip rendering while somebody types.
  const track = useCallback(
    (symbol: string) => logEvent(K_TRACKING_DOVRA_RETAIL_MARKET_PAGE_CLICK_FUTURES_MARKET, { symbol }),
    [logEvent],
  );
  return (
    <StyledFlatList
      data={found}
      keyExtractor={symbolOf}
      renderItem={useCallback(
        ({ item }: { item: ProMarketListItem }) => <FuturesMarketCard {...item} onPress={track} />,
        [track],
      )}
      ListHeaderComponent={
        <>
          <Box p="m">
            <SearchBar value={search} onChangeText={setSearch} placeholder={t('settings.addressbook.placeholder')} />
          </Box>
          {found?.length ? <StalePrices /> : null}
        </>
      }
      ListEmptyComponent={
        <Section
          of={{ ...markets, data: found }}
          loading={loading}
          failed={(retry) => <ErrorCard ctaAction={retry} style={{ marginHorizontal: 16 }} />}
          empty={<EmptySearchComponent searchValue={keyword} />}
        />
      }
      // The rows are live: there is nothing to ask for.
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
}
