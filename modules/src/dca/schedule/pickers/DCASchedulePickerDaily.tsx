/*
 * Shows a wheel with the 24 hours of a day. The options start at 0, so a position on the wheel is
 * the hour itself, and value and onChange need no conversion.
 */
import { WheelPicker } from 'modules/shared/pickers/wheel/WheelPicker';
import { useTranslation } from 'packages/i18n';
import { hourOption, hoursFrom } from './hours';
import { PickerFrame } from './PickerFrame';

const options = hoursFrom(0).map(hourOption);

/** The hour of a purchase. */
export function DCASchedulePickerDaily({ value = 0, onChange }: { value?: number; onChange: (hour: number) => void }) {
  const { t } = useTranslation();
  return (
    <PickerFrame py="xxxs">
      <WheelPicker
        label={t('dca.input.hour.section_title')}
        options={options}
        selectedIndex={value}
        onChange={onChange}
        visibleRest={1}
      />
    </PickerFrame>
  );
}
