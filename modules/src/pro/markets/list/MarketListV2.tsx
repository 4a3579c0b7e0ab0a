import { useFakeRefresh } from 'modules/shared/screen/useFakeRefresh';
import { RefreshControl } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { type ComponentProps, Fragment, type ReactElement, useCallback } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { ProWatchlistCategory } from '../watchlist/api';
import { useProStars } from '../watchlist/ProWatchlistToggle';
import { AssetCard, type StarKind } from './AssetCard';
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
  const { watched, isWaiting, press: pressStar } = useProStars(category);
  const open = useCallback(
    (symbol: string) => {
      onPressToken?.();
      openMarket(category, symbol);
    },
    [category, onPressToken],
  );
  return useCallback(
    ({ item, index }: { item: ProMarketListItem; index: number }) => (
      <Box {...createTestProps(`list-asset-${index}`)}>
        <AssetCard
          {...item}
          category={category}
          isLogoVisible={isLogoVisible}
          star={star}
          isWatched={watched.has(item.symbol)}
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
type Texts = Pick<ComponentProps<typeof Section>, 'empty'> & { skeletonLoadingLength?: number };

const statesOf = ({ empty = <MarketFilterCategoryEmptyState />, skeletonLoadingLength }: Texts) => ({
  loading: <SkeletonLoadingMarket length={skeletonLoadingLength} />,
  failed: (retry: () => unknown) => <ErrorCard ctaAction={retry} style={{ margin: 16 }} />,
  empty,
});

type Props = Look &
  Texts & { markets: Markets; ListHeaderComponent?: ReactElement; ListFooterComponent?: ReactElement };

const symbolOf = ({ symbol }: ProMarketListItem) => symbol;

/** All markets of a list, with their prices of the moment. */
export function MarketListV2({
  markets,
  ListHeaderComponent,
  ListFooterComponent,
  empty,
  skeletonLoadingLength,
  ...look
}: Props) {
  const { isRefreshing, refresh } = useFakeRefresh();
  return (
    <StyledFlatList
      data={markets.data}
      keyExtractor={symbolOf}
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
}

/** A few markets on a page that scrolls by itself. */
export function MarketRows({ markets, empty, skeletonLoadingLength, ...look }: Look & Texts & { markets: Markets }) {
  const renderRow = useMarketRow(look);
  return (
    <Section of={markets} {...statesOf({ empty, skeletonLoadingLength })}>
      {(rows) => rows.map((item, index) => <Fragment key={item.symbol}>{renderRow({ item, index })}</Fragment>)}
    </Section>
  );
}

const styles = StyleSheet.create({
  // Browsers would scroll after a market that moves to another place in the list.
  list: { overflowAnchor: 'none' } as ViewStyle,
  content: { paddingBottom: 16 },
});
