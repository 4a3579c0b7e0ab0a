/*
 * Lists the open positions, either of one market or of all, as the shared switch says. The query's
 * state is passed on with its data replaced by the filtered positions, so loading, failure and
 * emptiness are handled in the list.
 */
import type { PerpsPosition } from 'modules/pro/core/public';
import type { QueryState } from 'packages/network';
import { useCallback, useMemo } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { ListBelowMarket } from './ListBelowMarket';
import { PerpsOpenPositionItem } from './PerpsOpenPositionItem';
import { ShowAllSwitch, useShowsAll } from './ShowAllSwitch';

type Props = { positions: QueryState<PerpsPosition[]>; symbol: string; onConfirmLimitClose: () => void };

/**
 * The symbol serves as key, which holds only while no market has two positions in the list.
 */
const marketOf = ({ symbol }: PerpsPosition) => symbol;

/** Open positions below a market: one for each market at most. */
export function PositionsTab({ positions, symbol, onConfirmLimitClose }: Props) {
  const isAll = useShowsAll();
  const { data } = positions;
  const shown = useMemo(() => data?.filter((position) => isAll || position.symbol === symbol), [data, isAll, symbol]);
  // Stays the same until the parent's handler changes, so that handler should be stable too.
  const renderPosition = useCallback(
    ({ item }: ListRenderItemInfo<PerpsPosition>) => (
      <PerpsOpenPositionItem position={item} onConfirmLimitClose={onConfirmLimitClose} />
    ),
    [onConfirmLimitClose],
  );
  return (
    <>
      <ShowAllSwitch />
      <ListBelowMarket
        of={{ ...positions, data: shown }}
        renderItem={renderPosition}
        keyExtractor={marketOf}
        empty="pro.trade.no_positions.title"
      />
    </>
  );
}
