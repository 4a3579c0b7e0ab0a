import { K_FILTER_DIRECTION_OPTIONS, K_PERPS_TRADE_TYPE_ALL } from 'modules/pro/core/public';
import {
  HistoryFooter,
  HistoryListLoader,
  K_HISTORY_FILTER_ALL,
  QuickFilter,
  setHistoryFilter,
  useHistoryFilter,
  useMatching,
} from 'modules/pro/trade/history/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { navigationService } from 'packages/navigation';
import { Box } from 'packages/tessel-ui';
import { useCallback } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { NoRecords } from './NoRecords';
import { FUNDING, type TradeRow, useTradeHistory } from './queries';
import { TradeCard } from './TradeCard';

const renderTrade = ({ item }: ListRenderItemInfo<TradeRow>) => <TradeCard trade={item} />;
const idOf = ({ id }: TradeRow) => id;

/** Every part of an order that was filled, and what the exchange has closed by itself. */
export function TradeHistoryTab() {
  const filter = useHistoryFilter('perpsTrades');
  const { side, kind } = filter;
  const matches = useCallback(
    (trade: TradeRow) =>
      trade.fee_type !== FUNDING &&
      (side === K_HISTORY_FILTER_ALL || trade.side === side) &&
      (kind === K_PERPS_TRADE_TYPE_ALL || trade.trade_type === kind),
    [side, kind],
  );
  const trades = useMatching(useTradeHistory(filter), matches);
  const list = useListOf(trades, { loading: <HistoryListLoader />, empty: <NoRecords of={filter} /> });
  return (
    <StyledFlatList
      data={trades.data}
      renderItem={renderTrade}
      keyExtractor={idOf}
      {...list}
      ListHeaderComponent={
        <Box px="m" py="xs">
          <QuickFilter
            filterList={K_FILTER_DIRECTION_OPTIONS}
            activeQuickFilter={side}
            onPressQuickFilter={(id) => setHistoryFilter('perpsTrades', { side: id })}
            onPressFilter={() => void navigationService.push('PerpsHistoryFilterScreen', { type: 'TRADE' })}
          />
        </Box>
      }
      ListFooterComponent={
        <HistoryFooter of={filter} isShown={Boolean(trades.data?.length)} next={list.ListFooterComponent} />
      }
    />
  );
}
