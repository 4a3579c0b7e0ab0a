/*
 * Searches the market's tokens and shows the hits, the recent searches and the filters on one
 * screen. Text from the header, the history and the clipboard ends up in typed; once it settles it
 * becomes query, and query with network and sortBy drives the request, whose result feeds both the
 * list and NothingFound. An address without hits swaps the filters for network pills until one is
 * chosen. Opening a hit also puts its symbol in the history.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { SearchHistorySection } from 'modules/shared/searches/SearchHistorySection';
import { useSearchHistoryList } from 'modules/shared/searches/useSearchHistoryList';
import {
  isContractAddress,
  openToken,
  ScreenerFilterSortBy,
  ScreenerFilterSortType,
  useQueryScreenerTokenList,
  useSearchDebounceDuration,
  W3WFunnelSource,
  type W3WScreenerToken,
} from 'modules/web3-wallet/core/public';
import { PasteFromClipboardCard } from 'modules/web3-wallet/parts/public';
import { ScreenContainer, SearchHeader } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { customerKey } from 'packages/storage';
import { Box } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useSettled } from 'packages/utils/useSettled';
import { useCallback, useState } from 'react';
import { K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SEARCH_CLICK_HISTORY_PILL } from '../events';
import { ScreenerNetworkSelector } from '../ScreenerNetworkSelector';
import { NetworkPills } from './NetworkPills';
import { NothingFound } from './NothingFound';
import { ScreenerSearchTokenItem } from './ScreenerSearchTokenItem';
import { ScreenerSortBySelector } from './ScreenerSortBySelector';
import { useTrackSearch } from './useTrackSearch';

const K_W3W_SCREENER_RECENT_HISTORY = customerKey('W3W_SCREENER_RECENT_HISTORY');

const keyOf = ({ id }: W3WScreenerToken) => id;

/** Finds a token of the market by its name, its ticker or the address of its contract. */
export default function W3WScreenerSearchScreen() {
  const { t } = useTranslation();
  const { params } = useCommonProps<'W3WScreenerSearchScreen'>().route;
  const { logEvent } = useTracking();
  const [typed, type] = useState('');
  // The route's network is only the starting value; later changes of the parameters don't reach
  // this state.
  const [network, setNetwork] = useState(params?.initialBlockchain);
  const [sortBy, setSortBy] = useState<ScreenerFilterSortBy>(ScreenerFilterSortBy.volume);
  // typed fills the field and changes with each letter, while query follows once typing has paused
  // for the given duration. What depends on results must read query, or it would judge a text that
  // hasn't been searched for yet.
  const query = useSettled(typed, useSearchDebounceDuration('W3WScreenerSearchScreen'));
  const found = useQueryScreenerTokenList({
    blockchainId: network?.id ?? '',
    query,
    sortBy,
    sortType: ScreenerFilterSortType.desc,
  });
  // Gets the settled query, so a word typed in one go is logged once and not letter by letter.
  // Inside, queries that are too short or may be a wallet key are dropped before the event.
  useTrackSearch(query);
  const { searchHistorySymbols, addSearchHistory, clearHistory } = useSearchHistoryList({
    storageKey: K_W3W_SCREENER_RECENT_HISTORY,
  });
  // Keeps its identity while addSearchHistory does, so the memoised rows aren't drawn again with
  // each letter typed.
  const open = useCallback(
    (token: W3WScreenerToken) => {
      void openToken(token, W3WFunnelSource.MarketScreenerSearch);
      // Stores the symbol of the opened token, not the typed text, so a pasted address doesn't end
      // up in the history.
      addSearchHistory(token.symbol);
    },
    [addSearchHistory],
  );
  // An address that isn't known on all networks at once may be known on one of them.
  const needsNetwork = !network?.id && isContractAddress(query) && !found.data?.length;

  // needsNetwork reads missing data as no hits, so the pills can also show while an address is
  // still being looked up. Choosing one sets network, which turns needsNetwork off and brings the
  // filters back.
  return (
    <ScreenContainer safeAreaBottom={false}>
      <SearchHeader
        value={typed}
        onChangeText={type}
        placeholder={t('wallet.web3.token_search.placeholder')}
        onPressCancel={useGoBackOrHome()}
      />
      {needsNetwork ? (
        <NetworkPills onChoose={setNetwork} />
      ) : (
        <Box
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          justifyContent="space-between"
          gap="xs"
          px="m"
          pb="s"
        >
          <ScreenerNetworkSelector chosen={network} onChoose={setNetwork} page="search" hasAll />
          <ScreenerSortBySelector chosen={sortBy} onChoose={setSortBy} />
        </Box>
      )}
      <StyledFlatList
        data={found.data}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => <ScreenerSearchTokenItem item={item} index={index} onPress={open} />}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        ListHeaderComponent={
          <>
            {!needsNetwork && (
              <SearchHistorySection
                title={t('web3.market_screener.history.title')}
                searchHistory={searchHistorySymbols}
                onPress={(symbol) => {
                  type(symbol);
                  logEvent(K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SEARCH_CLICK_HISTORY_PILL, { value: symbol });
                }}
                onPressClearHistory={clearHistory}
                clearTestID="btn-clear-history-screener"
              />
            )}
            {typed === '' && <PasteFromClipboardCard onPaste={type} screenName="W3WScreenerSearchScreen" />}
          </>
        }
        ListEmptyComponent={<NothingFound found={found} query={query} network={network} />}
      />
    </ScreenContainer>
  );
}
