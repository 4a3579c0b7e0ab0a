/*
 * Lets the customer narrow the trading history by side, pair and period. Fields read from the form
 * and hand back partial changes, and the page gets reset and apply.
 */
import { useTranslation } from 'packages/i18n';
import { FilterPage } from './filter/FilterPage';
import { PairField } from './filter/PairField';
import { TimeRangeSection } from './filter/TimeRangeSection';
import { useFilterForm } from './filter/useFilterForm';
import { QuickFilter } from './QuickFilter';
import { sides } from './sides';

export default function TradingHistoryFilterScreen() {
  const { t } = useTranslation();
  // The name has to be the one the trading history reads its filter under, or the choices would
  // land in another filter.
  const { form, change, reset, apply } = useFilterForm('trades');
  return (
    <FilterPage onReset={reset} onApply={apply}>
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
