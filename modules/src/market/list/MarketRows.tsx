/*
 * Draws the result of the endless market query as a list with its loading, failed and empty
 * states. useListOf turns the query into list props, and this component adds the rows, the head
 * and the foot. The caller owns the query and the search text.
 */
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useListOf } from 'packages/components/states/useListOf';
import { Box } from 'packages/tessel-ui';
import type { ReactElement } from 'react';
import type { MarketListItem } from './api';
import { MarketTokenSummaryCardV2 } from './MarketTokenSummaryCardV2';
import type { useInfiniteMarketListData } from './useInfiniteMarketListData';

type Props = {
  markets: ReturnType<typeof useInfiniteMarketListData>;
  /** What the customer searches for. */
  name: string;
  /** Scrolls away with the rows. */
  head?: ReactElement;
  /** Below the last market. */
  foot?: ReactElement | null;
};

/**
 * This and renderMarket stand outside the component so that they stay the same functions from
 * render to render and give the list no reason to draw its rows again.
 */
const codeOf = ({ currency_group }: MarketListItem) => currency_group;
const renderMarket = ({ item }: { item: MarketListItem }) => <MarketTokenSummaryCardV2 data={item} />;

/** Markets that a customer searches in; the next ones come when they reach the end. */
export function MarketRows({ markets, name, head, foot }: Props) {
  const list = useListOf(markets, {
    loading: (
      <Box px="m">
        <RowShapes length={7} />
      </Box>
    ),
    // The margin is set here because the card stands directly in the list, without a padded box
    // around it.
    failed: (retry) => <ErrorCard ctaAction={retry} style={{ marginHorizontal: 16 }} />,
    empty: <EmptySearchComponent searchValue={name} showTokenRequest />,
  });
  // The props from useListOf come first, and the footer below replaces theirs, so it has to draw
  // list.ListFooterComponent itself. The foot waits for the last page and for at least one market:
  // an empty search shows no foot. With "handled", a tap on a row works while the keyboard is
  // open.
  return (
    <StyledFlatList
      {...list}
      data={markets.data}
      keyExtractor={codeOf}
      renderItem={renderMarket}
      ListHeaderComponent={head}
      ListFooterComponent={
        <>
          {list.ListFooterComponent}
          {markets.data?.length && !markets.hasNextPage ? foot : null}
          <Box height={16} />
        </>
      }
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
}
