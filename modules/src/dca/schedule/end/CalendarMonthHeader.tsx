import dayjs, { type Dayjs } from 'dayjs';
import { MonthHeader } from 'modules/shared/pickers/MonthHeader';
import { Box, Text } from 'packages/tessel-ui';
import { useDayNames } from '../scheduleText';

/** The way ahead is open; the way back ends with the current month. */
function canGoFrom(month: Dayjs, months: number): boolean {
  const now = dayjs();
  if (months > 0) return true;
  return month.year() > now.year() || (months === -1 && month.month() > now.month());
}

/** Months from now on, and the weekdays over their columns. */
export function CalendarMonthHeader({ month, onGo }: { month: Dayjs; onGo: (months: number) => void }) {
  return (
    <>
      <MonthHeader month={month} canGo={(months) => canGoFrom(month, months)} onGo={onGo} testID="lbl-next-month" />
      <Box flexDirection="row" mt="xs" aria-hidden>
        {useDayNames().map((name) => (
          <Text key={name} flex={1} variant="label12" fontFamily="Inter-Medium" color="inkTertiary" textAlign="center">
            {name.slice(0, 3).toUpperCase()}
          </Text>
        ))}
      </Box>
    </>
  );
}
