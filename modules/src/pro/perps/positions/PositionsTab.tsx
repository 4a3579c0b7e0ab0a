import type { PerpsPosition } from 'modules/pro/core/public';
import { EmptyList } from 'modules/pro/trade/history/public';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { PerpsOpenPositionItem } from './PerpsOpenPositionItem';
import { ShowAllSwitch, useShowsAll } from './ShowAllSwitch';

type Props = { positions: QueryState<PerpsPosition[]>; symbol: string; onConfirmLimitClose: () => void };

/** Open positions below a market: one for each market at most. */
export function PositionsTab({ positions, symbol, onConfirmLimitClose }: Props) {
  const isAll = useShowsAll();
  const shown = positions.data?.filter((position) => isAll || position.symbol === symbol);
  return (
    <>
      <ShowAllSwitch />
      <Section of={{ ...positions, data: shown }} empty={<EmptyList title="pro.trade.no_positions.title" />}>
        {(list) =>
          list.map((position) => (
            <PerpsOpenPositionItem
              key={position.symbol}
              position={position}
              onConfirmLimitClose={onConfirmLimitClose}
            />
          ))
        }
      </Section>
    </>
  );
}
