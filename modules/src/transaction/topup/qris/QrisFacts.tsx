/*
 * Lists the amount, the payer's reference name and the end of validity of a QRIS deposit. It takes
 * the state of a query instead of a bare deposit, so the page can pass its running query while the
 * poster passes a finished object of the same shape.
 */
import { formatRupiah } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { writeDate } from 'packages/utils/writeDate';
import type { QrisDeposit } from './useQueryQrisDeposit';

/**
 * An undefined or empty `username` leaves its row out. The time shown is `expired_at` as the
 * exchange gave it, not the `until` that the page's countdown runs on.
 */
type Props = { of: QueryState<QrisDeposit>; username: string | undefined };

/** What a payer has to know beside the code. */
export function QrisFacts({ of: deposit, username }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <LabelValue
        label={t('deposit.qris.total_payment.label')}
        value={
          <Figure of={deposit} fontFamily="Inter-SemiBold" textAlign="right">
            {({ amount }) => formatRupiah(amount)}
          </Figure>
        }
      />
      {username ? <LabelValue label={t('deposit.qris.username.label')} value={username} /> : null}
      <LabelValue
        label={t('deposit.qris.countdown.label')}
        value={
          <Figure of={deposit} textAlign="right" testID="lbl-valid-until">
            {({ expired_at }) => writeDate(expired_at, 'HH:mm, DD MMM YYYY')}
          </Figure>
        }
      />
    </>
  );
}
