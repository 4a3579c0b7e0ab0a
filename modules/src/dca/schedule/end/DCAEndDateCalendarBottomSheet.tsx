/*
 * Lets the customer choose the last day of a plan and, with the hourly wheel, its last hour. Day
 * and hour live in one state, so a newly chosen day always brings an hour that is offered on it.
 * The days open from the one firstEndDay gives, and nothing reaches onSubmit before the sheet's
 * button is pressed.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { WheelPicker } from 'modules/shared/pickers/wheel/WheelPicker';
import { useTranslation } from 'packages/i18n';
import { useState } from 'react';
import { hourOption, hoursFrom } from '../pickers/hours';
import { PickerFrame } from '../pickers/PickerFrame';
import { SchedulePart } from '../SchedulePart';
import { Calendar } from './Calendar';
import { EndDateSheet } from './EndDateSheet';
import { firstEndDay, writeEndDate } from './endDates';

type Props = {
  /** Where the plan ends so far. */
  selectedEndDate?: string;
  /** The hour of the purchase. */
  selectedHour?: number;
  withHourlyPicker?: boolean;
  onSubmit: (endDate: string) => void;
};

/** The last day of a plan that buys every day, or its last hour when it buys by the hour. */
export function DCAEndDateCalendarBottomSheet({
  selectedEndDate,
  selectedHour = 0,
  withHourlyPicker = false,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  // Worked out once, so the first day stays put while the sheet is open, even past midnight.
  const [first] = useState(() => firstEndDay(dayjs(), selectedHour));
  // The first day offers hours from selectedHour on, so 22 leaves 22 and 23; other days offer all
  // 24.
  const hoursOf = (day: Dayjs) => hoursFrom(day.isSame(first, 'day') ? selectedHour : 0);
  const [{ day, hour }, choose] = useState(() => {
    // dayjs(null) is invalid and fails each comparison below, so a plan without an end starts on
    // the first day. dayjs(undefined) would be the current time.
    const end = dayjs(selectedEndDate ?? null);
    const day = end.isAfter(first, 'day') ? end.startOf('day') : first;
    const isKept = end.isSame(day, 'day') && hoursOf(day).includes(end.hour());
    return { day, hour: isKept ? end.hour() : hoursOf(day)[0]! };
  });
  const hours = hoursOf(day);
  return (
    <EndDateSheet onSave={() => onSubmit(writeEndDate(withHourlyPicker ? day.hour(hour) : day))}>
      <Calendar
        value={day}
        marked={first}
        isOpen={(other) => !other.isBefore(first, 'day')}
        onChange={(next) => choose({ day: next, hour: hoursOf(next)[0]! })}
      />
      {withHourlyPicker && (
        <SchedulePart title={t('dca.input.end_at.title')}>
          <PickerFrame py="xxxs">
            <WheelPicker
              label={t('dca.input.end_at.title')}
              options={hours.map(hourOption)}
              selectedIndex={hours.indexOf(hour)}
              onChange={(index) => choose({ day, hour: hours[index]! })}
              visibleRest={1}
            />
          </PickerFrame>
        </SchedulePart>
      )}
    </EndDateSheet>
  );
}
