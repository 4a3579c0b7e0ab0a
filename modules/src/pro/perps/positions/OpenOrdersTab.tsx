/*
 * Lists the open orders below a market, narrowed by market and by kind. The orders and the chosen
 * kind come from the parent, while the choice between this market and all of them comes from a
 * hook shared with the switch above the list.
 */
import { groupAndMapOrders, type PerpsOrder } from 'modules/pro/core/public';
import { EmptyList, QuickFilter } from 'modules/pro/trade/history/public';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { LongList } from 'packages/platform/longLists';
import { Box } from 'packages/tessel-ui';
import { useMemo } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { isOfKind, noneOfKind, type OrderKind, orderKinds } from '../orders/kinds';
import { CancelAllPerpsOrders } from './CancelAllPerpsOrders';
import { PerpsOpenOrderCard } from './PerpsOpenOrderCard';
import { ShowAllSwitch, useShowsAll } from './ShowAllSwitch';

type Props = {
  orders: QueryState<PerpsOrder[]>;
  symbol: string;
  kind: OrderKind;
  setKind: (kind: OrderKind) => void;
};

/**
 * Defined outside the component so that the list gets the same functions at each draw.
 */
const renderOrder = ({ item }: ListRenderItemInfo<PerpsOrder>) => <PerpsOpenOrderCard order={item} />;
const idOf = ({ order_id }: PerpsOrder) => order_id;

/** Open orders below a market, each followed by what guards its position. */
export function OpenOrdersTab({ orders, symbol, kind, setKind }: Props) {
  const isAll = useShowsAll();
  const { data } = orders;
  // Undefined data stays undefined, so that orders not yet loaded aren't taken for an empty list.
  // Filtering comes before grouping, so groups are built only from orders that pass both filters.
  const shown = useMemo(
    () =>
      data &&
      groupAndMapOrders(data.filter((order) => (isAll || order.symbol === symbol) && isOfKind(kind, order.type))),
    [data, isAll, symbol, kind],
  );
  // Cancelling all is offered only with all markets and the kind `ALL` chosen, because it receives
  // the unfiltered orders. The list's own empty state judges the filtered ones.
  return (
    <>
      <ShowAllSwitch>{isAll && kind === 'ALL' && <CancelAllPerpsOrders orders={data ?? []} />}</ShowAllSwitch>
      <Box px="m" py="xs">
        <QuickFilter
          filterList={orderKinds}
          activeQuickFilter={kind}
          onPressQuickFilter={(id) => setKind(id as OrderKind)}
        />
      </Box>
      <LongList
        data={shown}
        renderItem={renderOrder}
        keyExtractor={idOf}
        scrollEnabled={false}
        initialNumToRender={4}
        // There may be 200, on a page that prices redraw all the time.
        readyScreens={0.5}
        ListEmptyComponent={<Section of={{ ...orders, data: shown }} empty={<EmptyList title={noneOfKind[kind]} />} />}
      />
    </>
  );
}
