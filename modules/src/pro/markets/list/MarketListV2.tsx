/*
 * Draws markets in two ways: `MarketListV2` scrolls by itself, and `MarketRows` puts plain rows on
 * a page that already scrolls. Both pass only symbols to the renderer from `useMarketRow`, and
 * each row finds its own figures. `isLive` reaches the rows through the `RowsInView` context, so
 * it can change without a new renderer. `Section` covers loading, failure and an empty result for
 * both.
 */
import { StalePrices } from 'modules/pro/core/live/public';
import { useFakeRefresh } from 'modules/shared/screen/useFakeRefresh';
import { RefreshControl } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { type ComponentProps, Fragment, type ReactElement, useCallback, useMemo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { ProWatchlistCategory } from '../watchlist/api';
import { useProStars } from '../watchlist/ProWatchlistToggle';
import { AssetCard, RowsInView, type StarKind } from './AssetCard';
import type { ProMarketListItem } from './marketList';
import { openMarket } from './openMarket';
import { MarketFilterCategoryEmptyState, SkeletonLoadingMarket } from './states';

type Look = {
  category: ProWatchlistCategory;
  isLogoVisible?: boolean;
  star?: StarKind;
  /** Runs before the market's page opens. */
  onPressToken?: () => void;
};

/** Draws a market as a row. All rows share one look at the watchlist. */
export function useMarketRow({ category, isLogoVisible = true, star, onPressToken }: Look) {
  // Read once for the whole list. Each row gets only its own yes or no from `watched`, so
  // following one market leaves that prop alone in the others.
  const { watched, isWaiting, press: pressStar } = useProStars(category);
  // Each row takes this function as `onPress`, so an `onPressToken` that is new on each render
  // would redraw all of them.
  const open = useCallback(
    (symbol: string) => {
      onPressToken?.();
      openMarket(category, symbol);
    },
    [category, onPressToken],
  );
  // The index serves only the test ID. `watched` has to be among the dependencies: a new renderer
  // is how a change in the watchlist reaches rows that are already drawn.
  return useCallback(
    ({ item: symbol, index }: { item: string; index: number }) => (
      <Box {...createTestProps(`list-asset-${index}`)}>
        <AssetCard
          symbol={symbol}
          category={category}
          isLogoVisible={isLogoVisible}
          star={star}
          isWatched={watched.has(symbol)}
          isWaiting={isWaiting}
          pressStar={pressStar}
          onPress={open}
        />
      </Box>
    ),
    [category, isLogoVisible, star, watched, isWaiting, pressStar, open],
  );
}

type Markets = QueryState<readonly ProMarketListItem[]>;
type Shared = Look &
  Pick<ComponentProps<typeof Section>, 'empty'> & {
    markets: Markets;
    isLive: boolean;
    skeletonLoadingLength?: number;
  };

/** Their symbols, in a list that stays the same one for as long as their order does. */
export function useOrder(markets: readonly ProMarketListItem[] | undefined) {
  // A string compares by value, so a new array with the same order gives the same
  // 'BTC-IDR,ETH-IDR' and the memo holds. This needs symbols without commas.
  const order = markets?.map(({ symbol }) => symbol).join();
  // The check is for the empty string, which `split` would turn into one row with an empty symbol.
  return useMemo(() => (order ? order.split(',') : []), [order]);
}

/**
 * The default for `empty` steps in only when it is undefined; a caller's null stays null.
 */
const statesOf = ({
  empty = <MarketFilterCategoryEmptyState />,
  skeletonLoadingLength,
}: Pick<Shared, 'empty' | 'skeletonLoadingLength'>) => ({
  loading: <SkeletonLoadingMarket length={skeletonLoadingLength} />,
  failed: (retry: () => unknown) => <ErrorCard ctaAction={retry} style={{ margin: 16 }} />,
  empty,
});

type Props = Shared & { ListHeaderComponent?: ReactElement; ListFooterComponent?: ReactElement };

/**
 * Keys by symbol and not by position, so a row keeps its state when its market moves. Symbols must
 * be unique within a list.
 */
const sameSymbol = (symbol: string) => symbol;

/** All markets of a list, with their prices of the moment. */
export function MarketListV2({
  markets,
  isLive,
  ListHeaderComponent,
  ListFooterComponent,
  empty,
  skeletonLoadingLength,
  ...look
}: Props) {
  const { isRefreshing, refresh } = useFakeRefresh();
  // The list shows its empty component only while it has no rows. A failure that comes after
  // markets have loaded therefore leaves the rows in place.
  const rows = (
    <StyledFlatList
      data={useOrder(markets.data)}
      keyExtractor={sameSymbol}
      renderItem={useMarketRow(look)}
      ListHeaderComponent={ListHeaderComponent}
      ListEmptyComponent={<Section of={markets} {...statesOf({ empty, skeletonLoadingLength })} />}
      ListFooterComponent={ListFooterComponent}
      // The rows are live: there is nothing to ask for.
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
  // `StalePrices` stands before the list and not in its header, so it doesn't scroll away with the
  // rows.
  return (
    <>
      {markets.data?.length ? <StalePrices /> : null}
      <RowsInView value={isLive}>{rows}</RowsInView>
    </>
  );
}

/** A few markets on a page that scrolls by itself. */
export function MarketRows({ markets, isLive, empty, skeletonLoadingLength, ...look }: Shared) {
  // Called here and not inside the function given to `Section`, because hooks must run on each
  // render, also while there are no rows yet.
  const renderRow = useMarketRow(look);
  return (
    <Section of={markets} {...statesOf({ empty, skeletonLoadingLength })}>
      {(rows) => (
        <RowsInView value={isLive}>
          <StalePrices />
          {rows.map(({ symbol }, index) => (
            <Fragment key={symbol}>{renderRow({ item: symbol, index })}</Fragment>
          ))}
        </RowsInView>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  // Browsers would scroll after a market that moves to another place in the list.
  list: { overflowAnchor: 'none' } as ViewStyle,
  content: { paddingBottom: 16 },
});
