/*
 * Lists the customer's futures trades, narrowed by the stored filter 'perpsTrades'. The filter
 * goes two ways: `useTradeHistory` asks the exchange by pair and days, and `matches` then sifts
 * the rows by side and kind. `QuickFilter` writes a new side to the same filter, which comes back
 * through `useHistoryFilter`.
 */
import { K_FILTER_DIRECTION_OPTIONS, K_PERPS_TRADE_TYPE_ALL, K_PERPS_TRADE_TYPE_TRADES } from 'modules/pro/core/public';
import {
  HistoryList,
  K_HISTORY_FILTER_ALL,
  QuickFilter,
  setHistoryFilter,
  useHistoryFilter,
  useMatching,
  widening,
} from 'modules/pro/trade/history/public';
import { navigationService } from 'packages/navigation';
import { Box } from 'packages/tessel-ui';
import { useCallback } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { NoRecords } from './NoRecords';
import { FUNDING, type TradeRow, useTradeHistory } from './queries';
import { TradeCard } from './TradeCard';

/**
 * This and `idOf` stand outside the component, so the list gets the same functions at each render.
 */
const renderTrade = ({ item }: ListRenderItemInfo<TradeRow>) => <TradeCard trade={item} />;
const idOf = ({ id }: TradeRow) => id;

/** Every part of an order that was filled, and what the exchange has closed by itself. */
export function TradeHistoryTab() {
  const filter = useHistoryFilter('perpsTrades');
  const { side, kind } = filter;
  // Funding payments come in the same answer and are dropped whatever the filter says. A row
  // without a type counts as an ordinary trade, so it passes for that kind and for all, but not
  // for liquidations.
  const matches = useCallback(
    ({ fee_type, trade_type = K_PERPS_TRADE_TYPE_TRADES, ...trade }: TradeRow) =>
      fee_type !== FUNDING &&
      (side === K_HISTORY_FILTER_ALL || trade.side === side) &&
      (kind === K_PERPS_TRADE_TYPE_ALL || trade_type === kind),
    [side, kind],
  );
  // A page can lose all its rows here, as one full of funding payments does.
  const trades = useMatching(useTradeHistory(filter), matches);
  return (
    <HistoryList
      of={trades}
      days={filter}
      empty={<NoRecords of={filter} widen={widening('perpsTrades')} />}
      renderItem={renderTrade}
      keyExtractor={idOf}
      header={
        <Box px="m" py="xs">
          <QuickFilter
            filterList={K_FILTER_DIRECTION_OPTIONS}
            activeQuickFilter={side}
            onPressQuickFilter={(id) => setHistoryFilter('perpsTrades', { side: id })}
            onPressFilter={() => void navigationService.push('PerpsHistoryFilterScreen', { type: 'TRADE' })}
          />
        </Box>
      }
    />
  );
}
