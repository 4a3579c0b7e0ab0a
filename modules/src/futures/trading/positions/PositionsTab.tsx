/*
 * Lists the open positions under a market, either those of that market alone or those of the
 * others as well, as the shared show-all setting decides. The query's result goes to the list with
 * only its data replaced by the filtered rows, so its remaining fields still reach the list.
 */
import { type PerpsPosition, useOpenPerpsPositions } from 'modules/pro/core/public';
import { EmptyList } from 'modules/pro/trade/history/public';
import { ListBelowMarket } from 'modules/pro/trade/page/public';
import { useCallback, useMemo } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { PerpsOpenPositionItem } from './PerpsOpenPositionItem';
import { useShowsAll } from './ShowAllSwitch';

type Props = { symbol: string; onConfirmLimitClose: () => void };

const marketOf = ({ symbol }: PerpsPosition) => symbol;

/** Open positions below a market: one for each market at most. */
export function PositionsTab({ symbol, onConfirmLimitClose }: Props) {
  const positions = useOpenPerpsPositions();
  const isAll = useShowsAll();
  const { data } = positions;
  // While there is no data yet the result stays undefined and isn't turned into an empty list, so
  // the two can still be told apart.
  const shown = useMemo(() => data?.filter((position) => isAll || position.symbol === symbol), [data, isAll, symbol]);
  const renderPosition = useCallback(
    ({ item }: ListRenderItemInfo<PerpsPosition>) => (
      <PerpsOpenPositionItem position={item} onConfirmLimitClose={onConfirmLimitClose} />
    ),
    [onConfirmLimitClose],
  );
  return (
    <ListBelowMarket
      of={{ ...positions, data: shown }}
      renderItem={renderPosition}
      keyExtractor={marketOf}
      empty={<EmptyList title="pro.trade.no_positions.title" />}
    />
  );
}
