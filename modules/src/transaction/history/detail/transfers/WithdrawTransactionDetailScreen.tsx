/*
 * Lays out one withdrawal from the record its caller passes in: identifier and status first, then
 * the receiving bank account, the date, the fee and, under a dashed line, the total. It fetches
 * nothing itself; the shared rows read what they show from the same record.
 */
import { getAmount } from 'modules/records/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import type { BodyProps } from '../BodyProps';
import { BorderDashed, DateRow, FeeValue, StatusRow, TransactionIdRow } from '../rows';

export function WithdrawTransactionDetailScreen({ transaction }: BodyProps) {
  const { t } = useTranslation();
  // A record without a correspondent address, or with one that holds no bank account, gives
  // undefined here. The recipient row below then drops out as a whole instead of showing a label
  // with three blank lines.
  const account = transaction.correspondent_address?.bank_account;
  return (
    <Box {...createTestProps('withdraw-transaction-detail')}>
      <TransactionIdRow transaction={transaction} />
      <StatusRow transaction={transaction} />
      {account && (
        <LabelValue
          label={t('history.detail.label.to')}
          value={
            <Box alignItems="flex-end">
              <Text textAlign="right" fontFamily="Inter-SemiBold">
                {account.bank_id}
              </Text>
              <Text textAlign="right">{account.fullname}</Text>
              <Text textAlign="right">{account.account_number}</Text>
            </Box>
          }
        />
      )}
      <DateRow transaction={transaction} />
      <LabelValue
        label={t('history.detail.label.fee')}
        value={<FeeValue transaction={transaction} free={t('send.review.label.free')} />}
      />
      <BorderDashed />
      <LabelValue
        isLabelBold
        isValueBold
        label={t('history.detail.label.total')}
        value={getAmount(transaction, 'total_amount')}
      />
    </Box>
  );
}
