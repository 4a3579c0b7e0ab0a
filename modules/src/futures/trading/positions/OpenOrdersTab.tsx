/*
 * Narrows the open orders to one market and one kind, groups what is left and hands it to the list
 * below the market. The filter's state belongs to the parent, which passes it in together with its
 * setter.
 */
import { groupAndMapOrders, type PerpsOrder } from 'modules/pro/core/public';
import { EmptyList, QuickFilter } from 'modules/pro/trade/history/public';
import { ListBelowMarket } from 'modules/pro/trade/page/public';
import type { QueryState } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { memo, useMemo } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { isOfKind, noneOfKind, type OrderKind, orderKinds } from '../orders/kinds';
import { PerpsOpenOrderCard } from './PerpsOpenOrderCard';

type Props = {
  orders: QueryState<PerpsOrder[]>;
  symbol: string;
  isAll: boolean;
  kind: OrderKind;
  setKind: (kind: OrderKind) => void;
};

/**
 * Kept outside the component, so that the list gets the same functions on each render.
 */
const renderOrder = ({ item }: ListRenderItemInfo<PerpsOrder>) => <PerpsOpenOrderCard order={item} />;
const idOf = ({ order_id }: PerpsOrder) => order_id;

/** Open orders below a market, each followed by what guards its position. */
export const OpenOrdersTab = memo(function OpenOrdersTab({ orders, symbol, isAll, kind, setKind }: Props) {
  const { data } = orders;
  // Data that isn't there yet stays undefined and doesn't turn into an empty list. Filtering comes
  // before grouping, so an order of another market or kind can't end up in a group.
  const shown = useMemo(
    () =>
      data &&
      groupAndMapOrders(data.filter((order) => (isAll || order.symbol === symbol) && isOfKind(kind, order.type))),
    [data, isAll, symbol, kind],
  );
  return (
    <>
      <Box px="m" py="xs">
        <QuickFilter filterList={orderKinds} activeQuickFilter={kind} onPressQuickFilter={setKind} />
      </Box>
      <ListBelowMarket
        of={{ ...orders, data: shown }}
        renderItem={renderOrder}
        keyExtractor={idOf}
        empty={<EmptyList title={noneOfKind[kind]} />}
      />
    </>
  );
});
