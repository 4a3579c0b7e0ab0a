/*
 * Shows whether a plan runs without end or until a date, and opens a bottom sheet to choose that
 * date. The form keeps one end date per kind; the one for the current plan is read here, and
 * onChange reports a new one, or undefined for no end. Kinds differ in their sheet and in how the
 * date is written, so both are looked up by plan.
 */
import { useTranslation } from 'packages/i18n';
import { BottomSheetService } from 'packages/tessel-ui';
import type { ReactElement } from 'react';
import { DCAEndDateCalendarBottomSheet } from './end/DCAEndDateCalendarBottomSheet';
import { DCAEndDateSelectionItems } from './end/DCAEndDateSelectionItems';
import { DCAEndDateWeeklyCalendarBottomSheet } from './end/DCAEndDateWeeklyCalendarBottomSheet';
import { DCAMonthlyEndDatePickerBottomSheet } from './end/DCAMonthlyEndDatePickerBottomSheet';
import type { ScheduleValues } from './scheduleForm';
import { useDayNames, useEndDateText } from './scheduleText';

type Props = { values: ScheduleValues; onChange: (endDate: string | undefined) => void };

/** Until when a plan of the chosen kind runs. */
export function EndDate({ values: { plan, hour, interval, day, endDateState }, onChange }: Props) {
  const { t } = useTranslation();
  const dayNames = useDayNames();
  const endDate = endDateState[plan];
  const text = useEndDateText(endDate);

  // All four elements are built and one is picked, so day must have a value for other kinds than
  // weekly too. Here day.value counts from 0, as an index into dayNames, unlike the day of a
  // reminder, which counts from 1.
  const choice = (onSubmit: (endDate: string) => void): ReactElement => {
    const known = { selectedEndDate: endDate, onSubmit };
    return {
      hourly: <DCAEndDateCalendarBottomSheet {...known} selectedHour={hour} withHourlyPicker />,
      daily: <DCAEndDateCalendarBottomSheet {...known} selectedHour={hour} />,
      weekly: <DCAEndDateWeeklyCalendarBottomSheet purchaseDay={dayNames[day.value]!} onSubmit={onSubmit} />,
      monthly: <DCAMonthlyEndDatePickerBottomSheet {...known} />,
    }[plan];
  };
  const choose = () =>
    BottomSheetService.show({
      title: t(plan === 'monthly' ? 'dca.choose_month.bottom_sheet.title' : 'dca.choose_date.bottom_sheet.title'),
      // The new date is handed over before the sheet closes.
      renderContent: ({ close }) =>
        choice((endDate) => {
          onChange(endDate);
          close();
        }),
    });

  // What the end date stands on. The day and hour of a monthly plan may change beneath it.
  const ground = { hourly: { interval }, daily: { interval: hour }, weekly: { day: day.value }, monthly: {} }[plan];
  return (
    <DCAEndDateSelectionItems
      // Each kind of plan starts with an end date that nobody has touched.
      key={plan}
      {...ground}
      endDate={
        text && { hourly: `${text.date} ${text.time}`, daily: text.date, weekly: text.date, monthly: text.month }[plan]
      }
      onWithEndDatePress={choose}
      onWithoutEndDatePress={() => onChange(undefined)}
    />
  );
}
