/*
 * Shows the time left until an unstake ends, which it queries by transaction id. It shows nothing
 * until an end is known, and runs no timer: the number is as old as the last render.
 */
import dayjs from 'dayjs';
import { TransactionStatusDetailText } from 'modules/records/public';
import { useQueryUnstakeTransactionDetail } from 'modules/staking/public';
import { useTranslation } from 'packages/i18n';

/** How long an unstake still takes. */
export function UnstakeCountdownText({ transactionId }: { transactionId: string }) {
  const { t } = useTranslation();
  const { data } = useQueryUnstakeTransactionDetail(transactionId);
  if (!data?.end_unstake_date_time) return null;
  const end = dayjs(data.end_unstake_date_time);
  // The difference is cut to whole units: 47 hours left show as 1 day, 23 hours make 0 days and so
  // show as 23 hours. An end already past would be negative and is held at 0.
  const days = end.diff(dayjs(), 'day');
  return (
    <TransactionStatusDetailText>
      {days > 0
        ? t('history.days_countdown.label', { value: days })
        : t('history.hours_countdown.label', { value: Math.max(0, end.diff(dayjs(), 'hour')) })}
    </TransactionStatusDetailText>
  );
}
