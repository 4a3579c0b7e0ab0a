/*
 * Loads the trade history page by page, drops what should be hidden, groups the rest by day and
 * shows it as sections. While nothing is left to show and more pages exist, an effect keeps asking
 * for the next one and the list looks as if it were still loading. The search ends at the first
 * visible trade, at the last page or at a failed one.
 */
import { byDay, DayTitle, type TransactionRecord, useQueryTransactionHistory } from 'modules/records/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { SectionList } from 'packages/components/screen/SectionList';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { type ReactElement, useEffect, useMemo } from 'react';
import { TradingHistoryTransactionItem } from './TradingHistoryTransactionItem';
import { TradingListPlaceholder } from './TradingListPlaceholder';

type Props = {
  /** Without one, the trades of all coins. */
  currencyGroup?: string;
  HeaderComponent?: ReactElement;
  /**
   * Keeps trades with status 'success' alone, so failed ones disappear along with canceled ones.
   */
  hideCancelledOrder?: boolean;
  isShowTransactionShare?: boolean;
  testID?: string;
};

const idOf = ({ transaction_id }: TransactionRecord) => transaction_id;

/** Trades by their days, the latest first. */
export function TradingHistoryTransactionList({
  currencyGroup = '',
  HeaderComponent,
  hideCancelledOrder = false,
  isShowTransactionShare = false,
  testID,
}: Props) {
  const { t } = useTranslation();
  // An empty code means no filter, and the empty texts below then speak of trades in general.
  const token = currencyGroup ? { currencyGroup } : undefined;
  const trades = useQueryTransactionHistory({ token, transactionType: 'trading' });
  const days = useMemo(
    () =>
      byDay(
        (trades.data ?? []).filter(({ status }) => !hideCancelledOrder || status === 'success'),
        ({ created_at }) => created_at,
      ),
    [trades.data, hideCancelledOrder],
  );

  // What is hidden may fill whole pages: reads on until there is a trade to show, or no page is left.
  const { hasNextPage, isFetchingNextPage, isFetchNextPageError, fetchNextPage } = trades;
  // The error has to end the search: the effect would otherwise ask for the failed page again as
  // soon as the fetch was over.
  const isSearching = days.length === 0 && hasNextPage && !isFetchNextPageError;
  // One page at a time. When a page arrives with nothing but hidden trades, isFetchingNextPage
  // turns false and the effect runs again for the next.
  useEffect(() => {
    if (isSearching && !isFetchingNextPage) void fetchNextPage();
  }, [isSearching, isFetchingNextPage, fetchNextPage]);

  const named = { token_name: currencyGroup };
  const noTrades = (
    <EmptyState
      title={t(
        currencyGroup ? 'trading_summary.label.onboarding_title' : 'trading_summary.label.no_trades.title',
        named,
      )}
      text={t(currencyGroup ? 'trading_summary.label.onboarding_desc' : 'trading_summary.label.no_trades.desc', named)}
    />
  );
  // Taking the data away during the search makes the list show its placeholder, not a message that
  // there are no trades which the next page could prove wrong.
  const list = useListOf(isSearching ? { ...trades, data: undefined } : trades, {
    loading: <TradingListPlaceholder />,
    empty: noTrades,
  });
  // Where all that came is hidden, a page that failed says so at the end.
  const isAllHidden = Boolean(trades.data?.length) && !isSearching;
  // isAllHidden is also true when some trades are visible. That does no harm, as its result is
  // used just for a list with no sections.
  const inPlaceOfHidden = isFetchNextPageError ? undefined : noTrades;
  return (
    <SectionList
      {...list}
      ListEmptyComponent={isAllHidden ? inPlaceOfHidden : list.ListEmptyComponent}
      testID={testID}
      sections={days}
      keyExtractor={idOf}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={HeaderComponent}
      renderSectionHeader={({ section }) => <DayTitle title={section.title} />}
      renderItem={({ item }) => (
        <TradingHistoryTransactionItem transaction={item} isShowTransactionShare={isShowTransactionShare} />
      )}
    />
  );
}
