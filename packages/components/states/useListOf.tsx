import { RefreshControl } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { type QueryState, useGroupQuery } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import type { ComponentProps, ReactNode } from 'react';
import { ErrorCard } from './ErrorCard';
import { ErrorView } from './ErrorView';
import { Section } from './Section';
import { type Pages, useNextPage } from './useNextPage';

type Texts = Pick<ComponentProps<typeof Section>, 'loading' | 'empty' | 'failed'> & {
  /** Where the next page will stand, while it is on its way. */
  loadingMore?: ReactNode;
};

/**
 * What a `FlatList` or a `SectionList` shows of its query beside the rows: loading, failed or empty in their place, the
 * next page at the end, and a pull that refreshes the screen.
 *
 *     <StyledFlatList data={orders.data} renderItem={renderOrder} {...useListOf(orders, { empty: <NoOrders /> })} />
 */
export function useListOf(query: QueryState<unknown> & Pages, { loadingMore = spinner, ...texts }: Texts = {}) {
  const { isRefresh, refetchAll } = useGroupQuery();
  return {
    ListEmptyComponent: <Section of={query} failed={failed} {...texts} />,
    ListFooterComponent: <NextPage of={query} loading={loadingMore} />,
    onEndReached: useNextPage(query),
    refreshControl: <RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />,
  };
}

// Lists run from edge to edge.
const failed = (retry: () => unknown) => <ErrorCard ctaAction={retry} style={{ margin: 16 }} />;

const spinner = (
  <Box alignItems="center" p="m">
    <LoadingCircle />
  </Box>
);

function NextPage({ of: query, loading }: { of: Pages; loading: ReactNode }) {
  if (query.isFetchingNextPage) return loading;
  return query.isFetchNextPageError ? <ErrorView ctaAction={query.fetchNextPage} /> : null;
}
