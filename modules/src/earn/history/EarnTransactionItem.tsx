/*
 * Renders a transaction as a pressable row and decides where the press leads. The type settles
 * both the destination and the wording of a failure, while icon, name and amount are left to
 * components that read the same transaction.
 */
import dayjs from 'dayjs';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Cell } from 'packages/tessel-ui';
import type { EarnTransaction } from '../api';
import { EarnTransactionTypeNameText } from '../EarnTransactionTypeNameText';
import { EarnTransactionAmountText } from './EarnTransactionAmountText';
import { EarnTransactionItemIcon } from './EarnTransactionItemIcon';

/** One movement of earn. Interest has a page of its own; everything else stands in the wallet's history too. */
export function EarnTransactionItem({ earnTransaction }: { earnTransaction: EarnTransaction }) {
  const { t } = useTranslation();
  const { type, status, date, currency: currencyGroup, transaction_id, earn_transaction_id } = earnTransaction;
  // Covers flexible interest alone; 'locked_earn_interest' takes the other path and opens by
  // transaction_id.
  const isInterest = type === 'earn_interest';
  // The two pages use different ids. The interest page also gets the whole row, which lets it show
  // content before its own query has answered.
  const open = () =>
    void (isInterest
      ? navigationService.push('EarnTransactionDetailScreen', {
          currencyGroup,
          earnTransactionId: earn_transaction_id,
          earnTransaction,
        })
      : navigationService.push('TransactionDetailScreen', { transactionId: transaction_id }));
  // A failed movement puts its failure text where the time would be. Interest keeps the time even
  // when failed, and its icon still takes its colour from the status. The time alone is enough
  // because the list groups rows by day.
  return (
    <Cell
      variant="cell-24"
      icon={<EarnTransactionItemIcon earnTransaction={earnTransaction} />}
      title={
        <EarnTransactionTypeNameText
          type={type}
          currencyGroup={currencyGroup}
          fontFamily="Inter-SemiBold"
          flexShrink={1}
        />
      }
      description={status === 'failed' && !isInterest ? t(`transaction.${type}.failed`) : dayjs(date).format('HH:mm')}
      value={<EarnTransactionAmountText earnTransaction={earnTransaction} fontFamily="Inter-SemiBold" />}
      onPress={open}
      testIDProps={{ cell: `btn-${type}` }}
    />
  );
}
