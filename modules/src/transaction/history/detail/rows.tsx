/*
 * Holds the rows and small parts that the detail screens are put together from, so that ids,
 * statuses, dates and fees look alike on all of them. The rows take the transaction record and
 * read from it without changing it. Dates go through one function, and amounts come as ready text
 * from the records module.
 */
import type { TransactionAmountKey, TransactionRecord } from 'modules/records/public';
import { getAmount, getExchangeValue, TransactionItemStatusText } from 'modules/records/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { writeDate } from 'packages/utils/writeDate';

type Row = { transaction: TransactionRecord };

const LONG = 'DD MMMM YYYY, HH:mm';
export const SHORT = 'DD MMM YYYY HH:mm';

/**
 * The default also applies when undefined is passed on, which is how a DateRow without a pattern
 * gets the long form.
 */
export const formatMoment = (moment: string, pattern = LONG) => writeDate(moment, pattern);

export function TransactionIdRow({ transaction: { transaction_id } }: Row) {
  const { t } = useTranslation();
  return <LabelValue label={t('history.detail.label.transaction_id')} value={transaction_id} isAbleToCopyValue />;
}

export const StatusRow = ({ transaction }: Row) => (
  <LabelValue
    label="Status"
    value={
      <Box flexDirection="row" justifyContent="flex-end">
        <TransactionItemStatusText transaction={transaction} isSuccessStatusShown fontSize={14} lineHeight={22} />
      </Box>
    }
  />
);

/**
 * Shows created_at. Screens that want the month cut short pass SHORT as the pattern.
 */
export function DateRow({ transaction, pattern }: Row & { pattern?: string }) {
  const { t } = useTranslation();
  return (
    <LabelValue
      label={t('history.detail.label.date')}
      value={formatMoment(transaction.created_at, pattern)}
      valueWidth={2}
    />
  );
}

type AmountProps = Row & { amount: TransactionAmountKey };

/** An amount with what it was worth in rupiah. */
export function AmountWithWorth({ transaction, amount, isBold = false }: AmountProps & { isBold?: boolean }) {
  // May be empty, and then the amount stands alone without a second line.
  const worth = getExchangeValue(transaction, amount);
  return (
    <Box alignItems="flex-end">
      <Text textAlign="right" fontFamily={isBold ? 'Inter-SemiBold' : 'Inter-Regular'}>
        {getAmount(transaction, amount)}
      </Text>
      {worth && (
        <Text variant="label12" color="inkTertiary">
          {worth}
        </Text>
      )}
    </Box>
  );
}

/** What a movement cost. Where the customer's stake has paid for it, the fee is struck through. */
export function FeeValue({ transaction, free }: Row & { free: string }) {
  // Three cases, tested in order. Without a fee text, the caller's own wording for free is shown.
  // A fee whose label does not contain 'staking_benefit' is shown with its worth. Otherwise the
  // fee is struck through, with the word for free below it.
  const { t } = useTranslation();
  const fee = getAmount(transaction, 'fee_amount');
  // Has to come first: without a fee text there would be nothing to strike through.
  if (!fee) return <Text textAlign="right">{free}</Text>;
  // A record without a fee label gives undefined here and so counts as not waived.
  const isWaived = transaction.transaction_amount.fee_label?.includes('staking_benefit');
  if (!isWaived) return <AmountWithWorth transaction={transaction} amount="fee_amount" />;
  return (
    <Box alignItems="flex-end">
      <Text color="inkTertiary" textDecorationLine="line-through">
        {fee}
      </Text>
      <Text fontFamily="Inter-SemiBold" color="alertSuccess">
        {t('send.review.label.free')}
      </Text>
    </Box>
  );
}

/** Above a total. iOS draws dashes only around a whole box, so all but its upper edge is cut off. */
export const BorderDashed = () => (
  <Box height={1} my="m" overflow="hidden">
    <Box height={4} borderWidth={1} borderStyle="dashed" borderColor="outline" />
  </Box>
);

/** Parts groups of rows. */
export const Rule = () => <Box height={1} my="xs" bg="outline" />;
