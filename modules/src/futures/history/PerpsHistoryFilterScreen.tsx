/*
 * Lets the customer choose what the order history or the trade history shows, depending on the
 * route. Each variant takes its own form from useFilterForm and passes it to the shared Filter,
 * which adds side, pair and days around the variant's own field. Fields report only what they
 * changed, and the page's buttons call reset and apply.
 */
import {
  K_DEFAULT_PAIR,
  K_FILTER_DIRECTION_OPTIONS,
  K_PERPS_ORDER_STATUSES,
  K_PERPS_TRADE_TYPES,
  usePerpsStore,
} from 'modules/pro/core/public';
import {
  ChoiceField,
  FilterPage,
  type HistoryWindow,
  QuickFilter,
  TimeRangeSection,
  useFilterForm,
} from 'modules/pro/trade/history/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import type { ReactNode } from 'react';
import { currentFuturesDays } from './days';

/** What the history of orders or that of trades shall show. */
export default function PerpsHistoryFilterScreen() {
  const { type, enableOrderStatusFilter } = useCommonProps<'PerpsHistoryFilterScreen'>().route.params;
  // A type other than 'TRADE' gives the form for orders, whose status field appears only if the
  // route asks for it.
  return type === 'TRADE' ? <TradeFilter /> : <OrderFilter hasStatus={enableOrderStatusFilter} />;
}

function OrderFilter({ hasStatus = false }: { hasStatus?: boolean }) {
  const { t } = useCommonProps();
  const { form, change, reset, apply } = useFilterForm('perpsOrders');
  return (
    <Filter form={form} change={change} reset={reset} apply={apply}>
      {hasStatus && (
        <QuickFilter
          label={t('pro.history.filter.status.title')}
          filterList={K_PERPS_ORDER_STATUSES}
          activeQuickFilter={form.status}
          onPressQuickFilter={(status) => change({ status })}
        />
      )}
    </Filter>
  );
}

function TradeFilter() {
  const { t } = useCommonProps();
  // Kept under another key than the order form, so the two histories are filtered independently.
  const { form, change, reset, apply } = useFilterForm('perpsTrades');
  return (
    <Filter form={form} change={change} reset={reset} apply={apply}>
      <QuickFilter
        label={t('pro.history.filter.status.title')}
        filterList={K_PERPS_TRADE_TYPES}
        activeQuickFilter={form.kind}
        onPressQuickFilter={(kind) => change({ kind })}
      />
    </Filter>
  );
}

/**
 * Only what both forms have in common: status and kind stay with the variants, and Filter can't
 * change them.
 */
type Form = HistoryWindow & { pair: string; side: string };
type Props = {
  form: Form;
  change: (news: Partial<Form>) => void;
  reset: () => void;
  apply: () => void;
  /** What only one of the histories has. */
  children: ReactNode;
};

function Filter({ form, change, reset, apply, children }: Props) {
  const { t } = useCommonProps();
  // May be undefined; the field then offers no single pairs, just the entry for all.
  const instruments = usePerpsStore(({ instrument }) => instrument.instruments);
  // The days shown come from here and may differ from those in the form. That is why a change
  // sends the shown start and end along, with the news spread last: if only endDate is new, the
  // start on screen is stored with it.
  const days = currentFuturesDays(form);
  return (
    <FilterPage onReset={reset} onApply={apply}>
      {children}
      <QuickFilter
        label={t(' pro.history.filter.order_type.title')}
        filterList={K_FILTER_DIRECTION_OPTIONS}
        activeQuickFilter={form.side}
        onPressQuickFilter={(side) => change({ side })}
      />
      <ChoiceField
        label={t(' pro.history.filter.pairs.title')}
        value={form.pair}
        all={{ id: K_DEFAULT_PAIR, label: t('pro.\u200bhistory.\u200ball.value') }}
        choices={[...(instruments?.keys() ?? [])].map((symbol) => ({ id: symbol, label: symbol }))}
        searchHint={t('pro.pair.search.placeholder')}
        onChange={(pair) => change({ pair })}
      />
      <TimeRangeSection
        value={days}
        hasNoStart
        onChange={(news) => change({ startDate: days.startDate, endDate: days.endDate, ...news })}
      />
    </FilterPage>
  );
}
