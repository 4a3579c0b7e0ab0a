/*
 * Shows the fields that a kind of plan needs, bound to the surrounding schedule form. Hourly plans
 * get an interval, weekly ones a weekday and monthly ones a date; daily plans have no extra part.
 * The hour comes last for every kind. The plan arrives as a prop and not from the form, so the
 * caller has to keep the two in step.
 */
import { FormField, useFormContext } from 'modules/shared/form/form';
import { useTranslation } from 'packages/i18n';
import type { DCAPlanKind } from '../records';
import { DCASchedulePickerDaily } from './pickers/DCASchedulePickerDaily';
import { DCASchedulePickerHourly } from './pickers/DCASchedulePickerHourly';
import { DCASchedulePickerMonthly } from './pickers/DCASchedulePickerMonthly';
import { DCASchedulePickerWeekly } from './pickers/DCASchedulePickerWeekly';
import { SchedulePart } from './SchedulePart';
import type { ScheduleValues } from './scheduleForm';
import { hourText } from './scheduleText';

/** When a plan of that kind buys. */
export function KindFields({ plan }: { plan: DCAPlanKind }) {
  const { t } = useTranslation();
  // Taken from context, so this has to be rendered inside the Form of the picker page.
  const { control, watch } = useFormContext<ScheduleValues>();
  // Decides two things: whether the interval is shown, and which note stands under the hour. The
  // hourly note repeats the chosen hour, and watch keeps it up to date.
  const isHourly = plan === 'hourly';
  return (
    <>
      {isHourly && (
        <SchedulePart title={t('dca.input.hourly.section_title')}>
          <FormField
            control={control}
            name="interval"
            render={({ field: { value, onChange } }) => <DCASchedulePickerHourly value={value} onChange={onChange} />}
          />
        </SchedulePart>
      )}
      {plan === 'weekly' && (
        <SchedulePart title={t('dca.input.weekly.date.section_title')}>
          <FormField
            control={control}
            name="day"
            render={({ field: { value, onChange } }) => <DCASchedulePickerWeekly value={value} onChange={onChange} />}
          />
        </SchedulePart>
      )}
      {plan === 'monthly' && (
        <SchedulePart title={t('dca.input.monthly.date.section_title')}>
          <FormField
            control={control}
            name="date"
            render={({ field: { value, onChange } }) => <DCASchedulePickerMonthly value={value} onChange={onChange} />}
          />
        </SchedulePart>
      )}
      <SchedulePart
        title={t('dca.input.hour.section_title')}
        note={
          isHourly ? t('dca.input.hourly.disclaimer', { time: hourText(watch('hour')) }) : t('dca.input.hour.notice')
        }
      >
        <FormField
          control={control}
          name="hour"
          render={({ field: { value, onChange } }) => <DCASchedulePickerDaily value={value} onChange={onChange} />}
        />
      </SchedulePart>
    </>
  );
}
