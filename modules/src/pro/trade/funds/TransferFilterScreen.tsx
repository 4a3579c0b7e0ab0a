import { AssetField } from '../history/filter/AssetField';
import { FilterPage } from '../history/filter/FilterPage';
import { TimeRangeSection } from '../history/filter/TimeRangeSection';
import { useFilterForm } from '../history/filter/useFilterForm';

export default function TransferFilterScreen() {
  const { form, change, reset, apply } = useFilterForm('transfers');
  return (
    <FilterPage onReset={reset} onApply={apply}>
      <AssetField value={form.asset} onChange={(asset) => change({ asset })} />
      <TimeRangeSection value={form} onChange={change} />
    </FilterPage>
  );
}
