/*
 * Lets the customer edit the 'sendReceive' filter by status, way, asset and time range. The fields
 * read from one form and report to one change function, while the page's reset and apply actions
 * come from the same hook.
 */
import { useTranslation } from 'packages/i18n';
import { customerKey } from 'packages/storage';
import { AssetField } from '../history/filter/AssetField';
import { FilterPage } from '../history/filter/FilterPage';
import { TimeRangeSection } from '../history/filter/TimeRangeSection';
import { useFilterForm } from '../history/filter/useFilterForm';
import { QuickFilter } from '../history/QuickFilter';
import { statuses, ways } from './kinds';

/**
 * Built once when the module loads. It differs from the key of the transfer filter, so the two
 * asset fields do not share a stored entry.
 */
const K_STORAGE_ASSET_FILTER_SEND_RECEIVE_SEARCH_HISTORY_KEY = customerKey(
  'K_STORAGE_ASSET_FILTER_SEND_RECEIVE_SEARCH_HISTORY_KEY',
);

export default function SendReceiveFilterScreen() {
  const { t } = useTranslation();
  // Fields pass change only the keys they own, such as { status }, so a new field must not send
  // back the whole form.
  const { form, change, reset, apply } = useFilterForm('sendReceive');
  return (
    <FilterPage onReset={reset} onApply={apply}>
      <QuickFilter
        label={t(' pro.history.send_receive.filter.status.title')}
        filterList={statuses}
        activeQuickFilter={form.status}
        onPressQuickFilter={(status) => change({ status })}
      />
      <QuickFilter
        label={t('pro.history.filter.way.title')}
        filterList={ways}
        activeQuickFilter={form.chainType}
        onPressQuickFilter={(chainType) => change({ chainType })}
      />
      <AssetField
        value={form.asset}
        onChange={(asset) => change({ asset })}
        storageKey={K_STORAGE_ASSET_FILTER_SEND_RECEIVE_SEARCH_HISTORY_KEY}
      />
      <TimeRangeSection value={form} onChange={change} />
    </FilterPage>
  );
}
