/*
 * Puts the end of a schedule into a sentence chosen by the kind of plan, or says that it has none.
 */
import { Box, MarkedText } from 'packages/tessel-ui';
import type { DCASchedule } from '../records';
import { useEndDateText } from '../schedule/scheduleText';

const keys = {
  monthly: 'dca.landing.schedule.until_month.pill',
  weekly: 'dca.landing.schedule.until_date.pill',
  daily: 'dca.landing.schedule.until_date.pill',
  hourly: 'dca.landing.schedule.until_date_time.pill',
};

/** Until when a plan buys, as exactly as its rhythm asks for. */
export function EndDateLine({ schedule: { plan, end_date } }: { schedule: DCASchedule }) {
  // Without an end, `values` is empty too and the rhythm no longer matters. With one, all parts
  // are passed and the phrase takes those it names.
  const end = useEndDateText(end_date);
  return (
    <Box bg="canvasStain" px="m" py="xs">
      <MarkedText
        variant="label12"
        i18nKey={end ? keys[plan] : 'dca.landing.schedule.until_indefinite.pill'}
        values={end && { date: end.longDate, month_abbreviated: end.longMonth, year: end.year, time: end.time }}
        marks={['plain', 'strong']}
      />
    </Box>
  );
}
