/*
 * Searches spot pairs and futures with one keyword and shows the matches in a single flat list,
 * under a heading for each kind. The two market lists are filtered separately, passed through
 * `useOrder`, and then joined into entries that are either a heading or a market. A market entry
 * carries its category, which picks the renderer for its row. When there are no entries, the list
 * shows a prompt for a word, or a section that tells loading from nothing found.
 */
import { useIsFocused } from '@react-navigation/native';
import { StalePrices } from 'modules/pro/core/live/public';
import { K_MARKET_PAIR_USDT } from 'modules/pro/core/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { combineQueries } from 'packages/network';
import { Text } from 'packages/tessel-ui';
import { useMemo } from 'react';
import { useMarketRow, useOrder } from '../list/MarketListV2';
import { type ProMarketListItem, searchMarkets } from '../list/marketList';
import { EmptyMarketSearch, SkeletonLoadingMarket } from '../list/states';
import { usePerpsMarketListData, useSpotMarketListData } from '../list/useMarketListData';
import { ProWatchlistCategory } from '../watchlist/api';

type Props = {
  searchKeyword: string;
  /** Asks for a word before it lists anything. */
  isSearchMode?: boolean;
  isLogoVisible?: boolean;
  onPressToken?: () => void;
};

type Entry = { title: string } | { symbol: string; category: ProWatchlistCategory; index: number };

/**
 * A kind without matches gives no entries, so a heading never stands above nothing. `index` counts
 * within its own kind: after a heading and ten pairs, the first futures row still has index 0.
 */
const sectionOf = (title: string, category: ProWatchlistCategory, symbols: string[]): Entry[] =>
  symbols.length ? [{ title }, ...symbols.map((symbol, index) => ({ symbol, category, index }))] : [];

/**
 * Pairs and futures share one list, so a symbol must not occur in both kinds, or two rows would
 * have the same key.
 */
const keyOf = (entry: Entry) => ('title' in entry ? entry.title : entry.symbol);

/** The markets whose symbol holds a word, those that are traded most first. */
export function MarketSearchList({ searchKeyword: keyword, isSearchMode = false, isLogoVisible, onPressToken }: Props) {
  const { t } = useTranslation();
  const isLive = useIsFocused();
  const spot = useSpotMarketListData('VOL_DESC', isLive);
  const perps = usePerpsMarketListData('VOL_DESC', isLive);
  // Outside search mode an empty keyword is not a question: it goes on to the lists as it is.
  const isAsking = isSearchMode && !keyword;
  const pairs = useOrder(useMemo(() => searchMarkets(spot.data ?? [], keyword), [spot.data, keyword]));
  const futures = useOrder(useMemo(() => searchMarkets(perps.data ?? [], keyword), [perps.data, keyword]));
  const found = useMemo(() => {
    if (isAsking) return [];
    const sections = [
      sectionOf('pro.futures.section.header.spot', ProWatchlistCategory.SPOT, pairs),
      sectionOf('pro.futures.section.header', ProWatchlistCategory.PERPS, futures),
    ];
    // A keyword that contains the USDT constant, in upper or lower case, puts pairs first; with
    // other keywords futures lead. `reverse` changes the array in place, which reaches nobody else
    // because `sections` is built anew on each run.
    const areForPairs = keyword.toUpperCase().includes(K_MARKET_PAIR_USDT);
    return (areForPairs ? sections : sections.reverse()).flat();
  }, [isAsking, pairs, futures, keyword]);

  const look = { isLogoVisible, onPressToken };
  // Both renderers are prepared here because hooks can't be called from within `renderItem`.
  const renderPair = useMarketRow({ category: ProWatchlistCategory.SPOT, ...look });
  const renderFutures = useMarketRow({ category: ProWatchlistCategory.PERPS, ...look });
  return (
    <StyledFlatList
      data={found}
      ListHeaderComponent={found.length ? <StalePrices /> : undefined}
      keyExtractor={keyOf}
      renderItem={({ item }) => {
        if ('title' in item) {
          return (
            <Text fontFamily="Inter-SemiBold" accessibilityRole="header" mx="m" mt="m" mb="xxxs">
              {t(item.title)}
            </Text>
          );
        }
        const render = item.category === ProWatchlistCategory.SPOT ? renderPair : renderFutures;
        return render({ item: item.symbol, index: item.index });
      }}
      ListEmptyComponent={
        isAsking ? (
          <EmptyMarketSearch isSearchMode keyword="" />
        ) : (
          <Section
            // One kind that can't be loaded must not hide what the other has; without any match both have to be known.
            of={combineQueries<[ProMarketListItem[], ProMarketListItem[]], never[]>([spot, perps], () => [])}
            loading={<SkeletonLoadingMarket />}
            isWide
            empty={<EmptyMarketSearch keyword={keyword} />}
          />
        )
      }
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
}
