/*
 * Shows a wheel of the offered intervals as translated texts. value and onChange carry a position
 * in K_DCA_AVAILABLE_INTERVAL_HOUR_OPTIONS, not a number of hours: toValues finds the position for
 * a saved schedule, and toSchedule turns it back into hours.
 */
import { WheelPicker } from 'modules/shared/pickers/wheel/WheelPicker';
import { useTranslation } from 'packages/i18n';
import { K_DCA_AVAILABLE_INTERVAL_HOUR_OPTIONS } from '../../constants';
import { PickerFrame } from './PickerFrame';

type Props = { value?: number; onChange: (position: number) => void };

/** Hours between two purchases, by their place in the list of those that are offered. */
export function DCASchedulePickerHourly({ value = 0, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <PickerFrame py="xxxs">
      <WheelPicker
        label={t('dca.input.hourly.section_title')}
        options={K_DCA_AVAILABLE_INTERVAL_HOUR_OPTIONS.map((hours) =>
          t('dca.input.hourly.value', { value: hours, count: hours }),
        )}
        selectedIndex={value}
        onChange={onChange}
        visibleRest={1}
      />
    </PickerFrame>
  );
}
