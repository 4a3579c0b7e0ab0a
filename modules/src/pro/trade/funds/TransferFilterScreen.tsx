/*
 * Lets the customer edit the 'transfers' filter by asset and time range; the direction is chosen
 * by the pills above the list instead.
 */
import { customerKey } from 'packages/storage';
import { AssetField } from '../history/filter/AssetField';
import { FilterPage } from '../history/filter/FilterPage';
import { TimeRangeSection } from '../history/filter/TimeRangeSection';
import { useFilterForm } from '../history/filter/useFilterForm';

/**
 * A key of its own, separate from the one the send and receive filter gives its asset field.
 */
const K_STORAGE_ASSET_FILTER_TRANSFER_SEARCH_HISTORY_KEY = customerKey(
  'K_STORAGE_ASSET_FILTER_TRANSFER_SEARCH_HISTORY_KEY',
);

export default function TransferFilterScreen() {
  const { form, change, reset, apply } = useFilterForm('transfers');
  return (
    <FilterPage onReset={reset} onApply={apply}>
      <AssetField
        value={form.asset}
        onChange={(asset) => change({ asset })}
        storageKey={K_STORAGE_ASSET_FILTER_TRANSFER_SEARCH_HISTORY_KEY}
      />
      <TimeRangeSection value={form} onChange={change} />
    </FilterPage>
  );
}
