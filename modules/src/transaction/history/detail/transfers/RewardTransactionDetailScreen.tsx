/*
 * Draws a reward from its id and date. The sender is a fixed text, not read from the record, and
 * no status is shown.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import type { BodyProps } from '../BodyProps';
import { DateRow, TransactionIdRow } from '../rows';

export function RewardTransactionDetailScreen({ transaction }: BodyProps) {
  const { t } = useTranslation();
  return (
    <>
      <TransactionIdRow transaction={transaction} />
      <LabelValue isValueBold label={t('history.detail.label.from')} value="Dovra Team" />
      <DateRow transaction={transaction} />
    </>
  );
}
