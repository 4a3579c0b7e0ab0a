/*
 * Lets the customer choose a month within ten calendar years, the current one included, and
 * submits the last moment of that month. Both wheels write to one state, and a change of year sets
 * the month back to the first one that year offers.
 */
import dayjs from 'dayjs';
import { WheelPicker } from 'modules/shared/pickers/wheel/WheelPicker';
import { useTranslation } from 'packages/i18n';
import { useState } from 'react';
import { PickerFrame } from '../pickers/PickerFrame';
import { EndDateSheet } from './EndDateSheet';
import { writeEndDate } from './endDates';
import { useMonthShortNames } from './useMonthShortNames';

const YEARS = 10;
const wheel = { itemHeight: 32, containerStyle: { flex: 1 } };

type Props = {
  /** Where the plan ends so far. */
  selectedEndDate?: string;
  onSubmit: (endDate: string) => void;
};

/** The last month of a plan that buys every month. */
export function DCAMonthlyEndDatePickerBottomSheet({ selectedEndDate, onSubmit }: Props) {
  const { t } = useTranslation();
  const names = useMonthShortNames();
  const [now] = useState(() => dayjs());
  const [{ year, month }, choose] = useState(() => {
    const end = dayjs(selectedEndDate ?? null);
    // An end in a past month, in the current one or beyond the offered years starts the wheels at
    // the current month. An invalid date fails isAfter and does the same.
    const isOffered = end.isAfter(now, 'month') && end.year() < now.year() + YEARS;
    const start = isOffered ? end : now;
    return { year: start.year(), month: start.month() };
  });
  const years = Array.from({ length: YEARS }, (_, index) => now.year() + index);
  // The current year has no past months, so wheel positions are shifted by this. In October it
  // gives 9, and position 1 means month 10, November.
  const firstMonthOf = (year: number) => (year === now.year() ? now.month() : 0);
  const first = firstMonthOf(year);
  // The month counts from 0: 2027 and 1 give February, which ends at 2027-02-28T23:59:59 by the
  // device's clock.
  const save = () => onSubmit(writeEndDate(dayjs(new Date(year, month)).endOf('month')));
  return (
    <EndDateSheet onSave={save}>
      <PickerFrame flexDirection="row" py="xxxs">
        <WheelPicker
          {...wheel}
          label={t('date.month.label')}
          options={names.slice(first)}
          selectedIndex={month - first}
          onChange={(index) => choose({ year, month: first + index })}
        />
        <WheelPicker
          {...wheel}
          label={t('date.year.label')}
          options={years.map(String)}
          selectedIndex={year - now.year()}
          onChange={(index) => choose({ year: years[index]!, month: firstMonthOf(years[index]!) })}
        />
      </PickerFrame>
    </EndDateSheet>
  );
}
