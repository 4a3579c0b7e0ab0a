/*
 * Joins the rhythm and the time that useScheduleText makes of a schedule into one small, muted
 * line.
 */
import { Text } from 'packages/tessel-ui';
import type { DCASchedule } from '../records';
import { useScheduleText } from './scheduleText';

/** When a plan buys, in one line. */
export function DCAScheduleLabel({ schedule }: { schedule: DCASchedule }) {
  const { rhythm, time } = useScheduleText(schedule);
  return (
    <Text variant="label12" color="inkTertiary">
      {`${rhythm} ${time}`}
    </Text>
  );
}
