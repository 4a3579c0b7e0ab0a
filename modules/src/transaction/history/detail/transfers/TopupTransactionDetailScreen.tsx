/*
 * Draws a deposit from the record alone: the usual rows, then the method, the deposited amount,
 * the fee and the total. The figures are not worked out here; each is read from its own field of
 * the record.
 */
import { getAmount, TransactionItemValueTextV2 } from 'modules/records/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { BodyProps } from '../BodyProps';
import { BorderDashed, DateRow, Rule, SHORT, StatusRow, TransactionIdRow } from '../rows';

export function TopupTransactionDetailScreen({ transaction }: BodyProps) {
  const { t } = useTranslation();
  // Empty when nothing was charged. The fee row stays even then, showing 'Rp 0' with the word for
  // free below it, while a real fee gets a minus in front.
  const fee = getAmount(transaction, 'fee_amount');
  // The names can mislead: the deposited amount is total_amount, and the row labelled as the total
  // shows transfer_amount. That last one is asked for without a sign and may change its font size
  // to fit.
  return (
    <>
      <TransactionIdRow transaction={transaction} />
      <StatusRow transaction={transaction} />
      <DateRow transaction={transaction} pattern={SHORT} />
      <Rule />
      <LabelValue label={t('history.detail.label.deposit_method')} value={transaction.transaction_method} />
      <LabelValue label={t('deposit.input.deposit_amount')} value={getAmount(transaction, 'total_amount')} />
      <LabelValue
        label={t('history.detail.label.fee')}
        value={
          fee ? (
            `- ${fee}`
          ) : (
            <Box alignItems="flex-end">
              <Text>Rp 0</Text>
              <Text variant="label12" color="inkTertiary">
                {t('send.review.label.free')}
              </Text>
            </Box>
          )
        }
      />
      <BorderDashed />
      <LabelValue
        isLabelBold
        label={t('history.detail.label.total')}
        value={
          <TransactionItemValueTextV2
            transaction={transaction}
            valueKey="transfer_amount"
            isShowSign={false}
            isDynamicFontSize
            fontFamily="Inter-SemiBold"
            textAlign="right"
          />
        }
      />
    </>
  );
}
