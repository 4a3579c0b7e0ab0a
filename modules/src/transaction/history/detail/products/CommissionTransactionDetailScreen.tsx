/*
 * The body for a claimed referral commission: id, status and time in the short format. It needs
 * neither wallet nor network, so it takes only the record from its props.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import type { BodyProps } from '../BodyProps';
import { formatMoment, SHORT, StatusRow, TransactionIdRow } from '../rows';

/** What friends have earned the customer, claimed. */
export function CommissionTransactionDetailScreen({ transaction }: BodyProps) {
  const { t } = useTranslation();
  return (
    <>
      <TransactionIdRow transaction={transaction} />
      <StatusRow transaction={transaction} />
      <LabelValue label={t('history.detail.label.time')} value={formatMoment(transaction.created_at, SHORT)} />
    </>
  );
}
