import type { PerpsPosition } from 'modules/pro/core/public';
import { EmptyList } from 'modules/pro/trade/history/public';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { LongList } from 'packages/platform/longLists';
import { useCallback, useMemo } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { PerpsOpenPositionItem } from './PerpsOpenPositionItem';
import { ShowAllSwitch, useShowsAll } from './ShowAllSwitch';

type Props = { positions: QueryState<PerpsPosition[]>; symbol: string; onConfirmLimitClose: () => void };

const marketOf = ({ symbol }: PerpsPosition) => symbol;

/** Open positions below a market: one for each market at most. */
export function PositionsTab({ positions, symbol, onConfirmLimitClose }: Props) {
  const isAll = useShowsAll();
  const { data } = positions;
  const shown = useMemo(() => data?.filter((position) => isAll || position.symbol === symbol), [data, isAll, symbol]);
  const renderPosition = useCallback(
    ({ item }: ListRenderItemInfo<PerpsPosition>) => (
      <PerpsOpenPositionItem position={item} onConfirmLimitClose={onConfirmLimitClose} />
    ),
    [onConfirmLimitClose],
  );
  return (
    <>
      <ShowAllSwitch />
      <LongList
        data={shown}
        renderItem={renderPosition}
        keyExtractor={marketOf}
        scrollEnabled={false}
        // Each of them moves with its price.
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        readyScreens={0.5}
        ListEmptyComponent={
          <Section of={{ ...positions, data: shown }} empty={<EmptyList title="pro.trade.no_positions.title" />} />
        }
      />
    </>
  );
}
