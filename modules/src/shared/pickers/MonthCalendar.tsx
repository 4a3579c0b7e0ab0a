/*
 * Shows one month at a time and reports the day that is pressed in it. The month on view is local
 * state, moved by the header, while the chosen day comes from the parent. The limits act twice:
 * they stop the header from leaving their months and close the days outside them in the grid.
 */
import dayjs from 'dayjs';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { getWeekdayNames } from 'packages/utils/dates';
import { useState } from 'react';
import { isWithin } from './calendar';
import { MonthGrid } from './MonthGrid';
import { MonthHeader } from './MonthHeader';

export type CalendarProps = {
  value?: Date;
  /** The first and the last day that can be chosen. */
  min?: Date;
  max?: Date;
  onChange: (day: Date) => void;
};

/** Chooses a day. */
export function MonthCalendar({ value, min, max, onChange }: CalendarProps) {
  const { i18n } = useTranslation();
  // Only the first render looks at `value` and `max`; a later change of either does not move the
  // view.
  const [month, setMonth] = useState(() => dayjs(value ?? max ?? new Date()).startOf('month'));
  // Compares whole months, so with a `max` of 15 May the step from April to May is allowed. A
  // missing limit leaves its direction open.
  const canGo = (months: number) => {
    const next = month.add(months, 'month');
    return months > 0 ? !max || !next.isAfter(max, 'month') : !min || !next.isBefore(min, 'month');
  };
  return (
    <Box px="m" pb="m">
      <MonthHeader month={month} canGo={canGo} onGo={(months) => setMonth(month.add(months, 'month'))} />
      <Box flexDirection="row" mt="xs" aria-hidden>
        {getWeekdayNames(i18n.language).map((name) => (
          <Text key={name} flex={1} variant="label12" color="inkTertiary" textAlign="center">
            {name}
          </Text>
        ))}
      </Box>
      <MonthGrid
        month={month}
        firstWeekday={1}
        value={value && dayjs(value)}
        isOpen={(day) => isWithin(day, { min, max })}
        onChange={(day) => onChange(day.toDate())}
      />
    </Box>
  );
}
