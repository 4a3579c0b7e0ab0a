/*
 * Lays out the open orders as a list with a card for each, below a head that the caller supplies.
 * `useListOf` turns the state of the query into list props, among them what to show while loading
 * or when empty. The footer joins its own footer with the button that cancels all orders matching
 * the filter.
 */
import { useFollowMoney } from 'modules/coins/public';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { Box } from 'packages/tessel-ui';
import { type ReactElement, useCallback } from 'react';
import type { OrderFilter, RetailLimitOrder } from '../limitOrder/api';
import { CancelAllOrders } from './CancelAllOrders';
import { OpenOrderCard } from './OpenOrderCard';

type Props = {
  /** What `useQueryOpenOrderList` returns. */
  orders: Parameters<typeof useListOf>[0] & { data: RetailLimitOrder[] | undefined };
  /** The same that the orders were asked with. */
  filter: OrderFilter;
  /**
   * `cancel` is logged by the bin of a single card, the other two by the button for all.
   */
  events: { cancel: string; openCancelAll: string; confirmCancelAll: string };
  head: ReactElement;
  empty: ReactElement;
};

/**
 * Defined outside the component so that the list gets the same function on each render.
 */
const idOf = ({ order_id }: RetailLimitOrder) => order_id;

/** Open orders, which can be cancelled one by one or all at once. */
export function OpenOrderRows({ orders, filter, events, head, empty }: Props) {
  useFollowMoney();
  const list = useListOf(orders, { loading: <OpenOrderListPlaceHolder />, empty });
  // Depends on the event name rather than on `events`, so a caller may pass a new object each time
  // without every row getting a new renderer.
  const renderItem = useCallback(
    ({ item }: { item: RetailLimitOrder }) => <OpenOrderCard order={item} deleteEventTrackingName={events.cancel} />,
    [events.cancel],
  );
  // Counts the orders loaded so far. One order has its own bin, so the button appears from two on;
  // missing data counts as none.
  const hasSeveral = (orders.data?.length ?? 0) > 1;
  return (
    <StyledFlatList
      {...list}
      data={orders.data}
      keyExtractor={idOf}
      renderItem={renderItem}
      ListHeaderComponent={head}
      ListFooterComponent={
        <>
          {list.ListFooterComponent}
          {hasSeveral && (
            <CancelAllOrders
              filter={filter}
              events={{ open: events.openCancelAll, confirm: events.confirmCancelAll }}
            />
          )}
        </>
      }
    />
  );
}

/**
 * Four grey cards, each with a title line and three rows like a real one.
 */
const OpenOrderListPlaceHolder = () =>
  Array.from({ length: 4 }, (_, card) => (
    <Box key={card} p="m" borderBottomWidth={1} borderColor="outline">
      <Placeholder>
        <PlaceholderLine width={45} height={18} />
        <PlaceholderLine height={16} />
        <PlaceholderLine height={16} />
        <PlaceholderLine height={16} noMargin />
      </Placeholder>
    </Box>
  ));
