/*
 * Lists the customer's funding payments. One fixed request asks the trade history for entries of
 * the funding fee type, each becomes a FundingCard, and useListOf adds what is shown while loading
 * or when there are none.
 */
import { K_DEFAULT_PAIR } from 'modules/pro/core/public';
import { HistoryListLoader, K_HISTORY_FILTER_TIME_RANGE_1M, lastWeek } from 'modules/pro/trade/history/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import type { ListRenderItemInfo } from 'react-native';
import { FundingCard } from './FundingCard';
import { NoRecords } from './NoRecords';
import { FUNDING, type TradeRow, useTradeHistory } from './queries';

const renderPayment = ({ item }: ListRenderItemInfo<TradeRow>) => <FundingCard payment={item} />;
const idOf = ({ id }: TradeRow) => id;

/**
 * Worked out once, when the module loads, so each render passes the same request. The later key
 * wins: timeRange is the month's, not that of lastWeek().
 */
const lastMonth = { ...lastWeek(), timeRange: K_HISTORY_FILTER_TIME_RANGE_1M };
const wanted = { ...lastMonth, pair: K_DEFAULT_PAIR, feeTypes: [FUNDING] };

/** What open positions have paid and received. */
export function FundingHistoryTab() {
  const payments = useTradeHistory(wanted);
  return (
    <StyledFlatList
      data={payments.data}
      renderItem={renderPayment}
      keyExtractor={idOf}
      {...useListOf(payments, { loading: <HistoryListLoader />, empty: <NoRecords of={lastMonth} /> })}
    />
  );
}
