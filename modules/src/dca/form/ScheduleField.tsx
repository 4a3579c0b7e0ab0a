/*
 * Shows the plan's schedule as a pressable row with two lines: when it buys, and over what period.
 * The period text depends on the kind of plan, on whether there is an end date and, for daily
 * plans, on the current hour. Nothing is edited here; the press is handed to the caller.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import type { DCASchedule } from '../records';
import { useDCAScheduleLabel, useEndDateText } from '../schedule/scheduleText';
import { Field } from './Field';

/** From when until when a plan buys. */
function useDurationText({ plan, hour, end_date }: DCASchedule): string {
  const { t } = useTranslation();
  const now = new Date();
  // Both end date hooks run before the first branch, because hooks must be called in the same
  // order on every render. The assertion rests on a date being passed in here, whereas end_date
  // may be missing.
  const today = useEndDateText(now.toISOString())!.date;
  const end = useEndDateText(end_date);
  if (plan === 'hourly') {
    return end
      ? t('dca.hourly.until_end_date.label', { end_date: end.date, time: end.time })
      : t('dca.hourly.valid_active.label');
  }
  // Without an end date the first day depends on the device's local hour. With hour 9, a customer
  // looking at 14:00 reads the text for tomorrow, and one looking at 8:00 the text for today.
  if (plan === 'daily') {
    if (end) return t('dca.daily.today_till_end_date.label', { timestamp: end.date });
    return t(
      now.getHours() > hour ? 'dca.daily.tomorrow_till_deactivated.label' : 'dca.daily.today_till_deactivated.label',
    );
  }
  // Kinds other than hourly and daily end up here and name today as their start date.
  return end
    ? t('dca.weekly.until_end_date.label', { start_date: today, end_date: end.date })
    : t('dca.till_deactivated.label', { start_date: today });
}

/** When the plan buys; a press leads to the page that changes it. */
export function ScheduleField({ schedule, onPress }: { schedule: DCASchedule; onPress: () => void }) {
  const { t } = useTranslation();
  const { scheduleLabel, scheduleSubLabel } = useDCAScheduleLabel(schedule);
  const duration = useDurationText(schedule);
  return (
    <Field label={t('dca.input.schedule.label')}>
      <TouchableHighlight
        flexDirection="row"
        alignItems="center"
        columnGap="s"
        px="s"
        py="s"
        borderWidth={1}
        borderRadius="s"
        borderColor="canvasOutline"
        onPress={onPress}
        testID="btn-change"
      >
        <Box flex={1}>
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {schedule.plan === 'hourly' ? scheduleLabel : scheduleSubLabel}
          </Text>
          <Text variant="label12" color="inkTertiary">
            {duration}
          </Text>
        </Box>
        <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
          {t('dca.card.scheduled.edit')}
        </Text>
      </TouchableHighlight>
    </Field>
  );
}
