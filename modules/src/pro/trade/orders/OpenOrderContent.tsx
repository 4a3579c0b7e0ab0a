/*
 * Shows the open orders of all markets in a scrolling list, with the button to cancel them all
 * above it. The query gives the rows and the count, and the same query decides whether the loader
 * or the empty state stands in for them.
 */
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { Box } from 'packages/tessel-ui';
import type { ListRenderItemInfo } from 'react-native';
import { HistoryListLoader } from '../history/HistoryListLoader';
import { CancelAllButton } from './CancelAllButton';
import { OpenOrderEmpty } from './OpenOrderEmpty';
import { OpenOrderItem } from './OpenOrderItem';
import type { SpotOrder } from './spotOrder';
import { useOpenOrders, useOpenOrdersFeed } from './useOpenOrders';

/**
 * Kept outside the component so that the list gets the same function at each render. No onPress is
 * given, so a card here leads nowhere.
 */
const renderOrder = ({ item, index }: ListRenderItemInfo<SpotOrder>) => <OpenOrderItem order={item} index={index} />;
const idOf = ({ order_id }: SpotOrder) => order_id;

/** All open orders, as a page of their own. */
export function OpenOrderContent() {
  useOpenOrdersFeed();
  const orders = useOpenOrders();
  // Counts as 0 until there is data, which keeps the cancel button away while loading.
  const count = orders.data?.length ?? 0;
  return (
    <StyledFlatList
      data={orders.data}
      renderItem={renderOrder}
      keyExtractor={idOf}
      ListHeaderComponent={
        count > 0 ? (
          <Box alignItems="flex-end" px="xs">
            <CancelAllButton count={count} />
          </Box>
        ) : undefined
      }
      {...useListOf(orders, { loading: <HistoryListLoader />, empty: <OpenOrderEmpty /> })}
    />
  );
}
