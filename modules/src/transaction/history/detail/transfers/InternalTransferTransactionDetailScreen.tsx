/*
 * Draws a transfer between own wallets from the record alone, with its origin above the date, id
 * and status.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import type { BodyProps } from '../BodyProps';
import { DateRow, StatusRow, TransactionIdRow } from '../rows';

/** Between two of the customer's own wallets. */
export function InternalTransferTransactionDetailScreen({ transaction }: BodyProps) {
  // The origin is read from the transaction type, so each type drawn here needs a text under
  // history.filter.label.
  const { t } = useTranslation();
  return (
    <>
      <LabelValue
        label={t('pro.trx_details.from.label')}
        value={t(`history.filter.label.${transaction.transaction_type}`)}
      />
      <DateRow transaction={transaction} />
      <TransactionIdRow transaction={transaction} />
      <StatusRow transaction={transaction} />
    </>
  );
}
