import dayjs, { type Dayjs } from 'dayjs';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { useDayNames } from '../scheduleText';
import { Calendar } from './Calendar';
import { EndDateSheet } from './EndDateSheet';
import { writeEndDate } from './endDates';

type Props = {
  /** The weekday on which the plan buys, in the customer's language. */
  purchaseDay: string;
  onSubmit: (endDate: string) => void;
};

/** The last day of a plan that buys every week: a later one of its weekdays. */
export function DCAEndDateWeeklyCalendarBottomSheet({ purchaseDay, onSubmit }: Props) {
  const { t } = useTranslation();
  const weekday = useDayNames().indexOf(purchaseDay);
  const [today] = useState(() => dayjs());
  const [day, choose] = useState<Dayjs>();
  return (
    <EndDateSheet disabled={!day} onSave={() => day && onSubmit(writeEndDate(day))}>
      <Text color="inkSecondary" textAlign="center">
        {t('dca.choose_date.bottom_sheet.desc', { day: purchaseDay })}
      </Text>
      <Calendar
        value={day}
        marked={today}
        isOpen={(other) => other.day() === weekday && other.isAfter(today, 'day')}
        onChange={choose}
      />
    </EndDateSheet>
  );
}
