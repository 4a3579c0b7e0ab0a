/*
 * Lets the customer pick a weekday or a day of the month from a bottom sheet. The sheet deals in
 * names while the form keeps a number from 1, so the value is translated on the way in and on the
 * way out.
 */
import { FramedInput } from 'modules/shared/form/LabelledInput';
import { withBottomSheet } from 'modules/shared/pickers/withBottomSheet';
import { useTranslation } from 'packages/i18n';
import { Field } from '../form/Field';
import { useDayNames } from '../schedule/scheduleText';
import type { DCAReminderInput } from './reminder';

const Choice = withBottomSheet(FramedInput);

/**
 * '1' to '31', with day n at index n - 1: day 20 shows names[19], and picking '20' gives 19 + 1.
 */
const daysOfMonth = Array.from({ length: 31 }, (_, index) => String(index + 1));

type Props = Pick<DCAReminderInput, 'day' | 'interval'> & { onChange: (day: number) => void };

/** On which day of the week or the month to remind. */
export function DayField({ day, interval, onChange }: Props) {
  const { t } = useTranslation();
  const dayNames = useDayNames();
  const [label, names] =
    interval === 'week'
      ? [t('dca.create_reminder.schedule_weekly'), dayNames]
      : [t('dca.create_reminder.schedule_monthly'), daysOfMonth];
  return (
    <Field label={label}>
      <Choice
        accessibilityLabel={label}
        bottomSheetPlaceholder={label}
        isShowErrorMessage={false}
        data={names}
        value={names[day - 1]}
        onChange={(name) => onChange(names.indexOf(name) + 1)}
      />
    </Field>
  );
}
