/*
 * Lets the customer narrow the order history by status, side, pair and period. The values live in
 * useFilterForm: a field shows its part of the form and hands back a change with that part alone,
 * while the page around them gets reset and apply.
 */
import {
  K_OPEN_ORDER_STATUS_CANCELED,
  K_OPEN_ORDER_STATUS_FILLED,
  K_OPEN_ORDER_STATUS_PARTIALLY_FILLED,
  K_OPEN_ORDER_STATUS_REJECTED,
} from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { FilterPage } from './filter/FilterPage';
import { PairField } from './filter/PairField';
import { TimeRangeSection } from './filter/TimeRangeSection';
import { useFilterForm } from './filter/useFilterForm';
import { K_HISTORY_FILTER_ALL } from './filters';
import { QuickFilter } from './QuickFilter';
import { sides } from './sides';

/**
 * The ids are what the form holds and what marks the selected pill; the pills stand in this order.
 * The titles are translation keys that QuickFilter translates as it renders, which is why the list
 * can stand outside the component.
 */
const statuses = [
  { id: K_HISTORY_FILTER_ALL, title: 'pro.\u200bhistory.\u200ball.value' },
  { id: K_OPEN_ORDER_STATUS_FILLED, title: 'pro.history.filled.status' },
  { id: K_OPEN_ORDER_STATUS_PARTIALLY_FILLED, title: 'pro.history.partially_filled.status' },
  { id: K_OPEN_ORDER_STATUS_CANCELED, title: 'pro.history.canceled.status' },
  { id: K_OPEN_ORDER_STATUS_REJECTED, title: 'pro.history.rejected.status' },
];

export default function OrderHistoryFilterScreen() {
  const { t } = useTranslation();
  const { form, change, reset, apply } = useFilterForm('orders');
  return (
    <FilterPage onReset={reset} onApply={apply}>
      <QuickFilter
        label={t('pro.history.filter.status.title')}
        filterList={statuses}
        activeQuickFilter={form.status}
        onPressQuickFilter={(status) => change({ status })}
      />
      <QuickFilter
        label={t(' pro.history.filter.order_type.title')}
        filterList={sides}
        activeQuickFilter={form.side}
        onPressQuickFilter={(side) => change({ side })}
      />
      <PairField value={form.pair} onChange={(pair) => change({ pair })} />
      <TimeRangeSection value={form} onChange={change} />
    </FilterPage>
  );
}
