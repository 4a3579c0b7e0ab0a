/*
 * Lists the trades of the 'trades' filter as cards. The filter feeds the query and the footer's
 * days, and its side also sifts the loaded trades. The pills in the header write straight to that
 * filter, so a choice needs no separate step to apply it.
 */
import { navigationService } from 'packages/navigation';
import { Box } from 'packages/tessel-ui';
import { useCallback } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import type { SpotTrade } from '../orders/spotTrade';
import { K_HISTORY_FILTER_ALL, setHistoryFilter, useHistoryFilter } from './filters';
import { HistoryList } from './HistoryList';
import { QuickFilter } from './QuickFilter';
import { useQueryTradeHistory } from './queries';
import { sides } from './sides';
import { TradingHistoryCard } from './TradingHistoryCard';
import { useMatching } from './useMatching';

const idOf = ({ trade_id }: SpotTrade) => trade_id;
/**
 * Outside the component, so the list gets the same function on every render.
 */
const renderTrade = ({ item, index }: ListRenderItemInfo<SpotTrade>) => (
  <TradingHistoryCard trade={item} index={index} />
);

/** Everything that was bought and sold. */
export function TradingHistoryContent() {
  const filter = useHistoryFilter('trades');
  // Depends on the side alone, so other changes to the filter leave the function as it was. The id
  // for all sides lets every trade through.
  const matches = useCallback(
    ({ side }: SpotTrade) => filter.side === K_HISTORY_FILTER_ALL || filter.side === side,
    [filter.side],
  );
  const trades = useMatching(useQueryTradeHistory(filter), matches);
  return (
    <HistoryList
      of={trades}
      days={filter}
      renderItem={renderTrade}
      keyExtractor={idOf}
      header={
        <Box px="m" py="xs">
          <QuickFilter
            filterList={sides}
            activeQuickFilter={filter.side}
            onPressQuickFilter={(side) => setHistoryFilter('trades', { side })}
            onPressFilter={() => void navigationService.push('TradingHistoryFilterScreen')}
          />
        </Box>
      }
    />
  );
}
