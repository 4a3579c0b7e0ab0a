/*
 * Lists the terms of a plan in four rows: amount, kind of schedule, time and duration. The wording
 * comes from the shared schedule helpers, and this component only picks and joins the texts.
 */
import { useTranslation } from 'packages/i18n';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { K_SCHEDULE_PILL_LABEL } from '../constants';
import type { DCASchedule, DCASummary } from '../records';
import { hourText, useEndDateText, useScheduleText } from '../schedule/scheduleText';
import { DCAInformationItem, DCASectionWrapper } from './DCASectionWrapper';

type Props = { purchaseAmount: DCASummary['purchase_amount']; schedule: DCASchedule };

/** What a plan buys for each time, when, and until when. */
export function DCAScheduleSection({ purchaseAmount, schedule }: Props) {
  const { t } = useTranslation();
  const { rhythm } = useScheduleText(schedule);
  // Without a value here, the last row says that the plan runs until it is cancelled.
  const end = useEndDateText(schedule.end_date);
  const hour = hourText(schedule.hour);
  // All four texts are built, and schedule.plan picks one. A daily plan needs only the hour and an
  // hourly one only the rhythm; the other two join both. A new kind of plan needs an entry here
  // and in K_SCHEDULE_PILL_LABEL.
  const time = { daily: hour, hourly: rhythm, weekly: `${rhythm}, ${hour}`, monthly: `${rhythm}, ${hour}` };
  return (
    <DCASectionWrapper title={t('dca.confirmation.schedule.label')} testID="lbl-schedule">
      <DCAInformationItem label={t('dca.confirmation.amount.label')} value={`Rp ${formatIDRAmount(purchaseAmount)}`} />
      <DCAInformationItem
        label={t('dca.confirmation.schedule.label')}
        value={t(K_SCHEDULE_PILL_LABEL[schedule.plan])}
      />
      <DCAInformationItem label={t('dca.confirmation.time.label')} value={time[schedule.plan]} />
      <DCAInformationItem
        isLast
        label={t('dca.confirmation.duration.label')}
        value={
          end
            ? t('trade.timestamp_with_hour.value', { timestamp: end.date, hour: end.time })
            : t('dca.until_cancelled.label')
        }
      />
    </DCASectionWrapper>
  );
}
