/*
 * Draws the details of flexible earn and of locked deposits. The records of a locked deposit share
 * one set of rows. The deposit and interest screens first load the deposit, then hand what they
 * add to those rows as children; the other screens need nothing beyond the record.
 */
import { useQueryEarnLockedDetail } from 'modules/earn/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { formatNumber } from 'packages/utils/formatAmount';
import type { ReactNode } from 'react';
import type { BodyProps } from '../BodyProps';
import { DateRow, StatusRow, TransactionIdRow } from '../rows';
import { LoadingRows } from './LoadingRows';

/** Into flexible earn, or out of it. */
export const EarnTransactionDetail = ({ transaction }: BodyProps) => (
  <>
    <TransactionIdRow transaction={transaction} />
    <StatusRow transaction={transaction} />
    <DateRow transaction={transaction} />
  </>
);

/** What all records of a locked deposit tell. */
function LockedEarnRows({ transaction, children }: BodyProps & { children?: ReactNode }) {
  // Two ids are shown: the first row copies reference_tx_id, the one below it the record's own
  // transaction_id. The children come last, under the date.
  const { t } = useTranslation();
  return (
    <>
      <LabelValue label={t('history.locked_earn.id.label')} value={transaction.reference_tx_id} isAbleToCopyValue />
      <TransactionIdRow transaction={transaction} />
      <DateRow transaction={transaction} />
      {children}
    </>
  );
}

/**
 * A failed deposit shows only its id and date, without the period and rate, and does not wait for
 * the query.
 */
export function LockedEarnDepositTransactionDetailScreen({ transaction }: BodyProps) {
  const { t } = useTranslation();
  const isFailed = transaction.status === 'failed';
  // Called before the early return, because React needs the same hooks in the same order on every
  // render, also when the status turns to 'failed' between two of them.
  const deposit = useQueryEarnLockedDetail(isFailed ? '' : transaction.transaction_id);
  if (isFailed) {
    return (
      <>
        <TransactionIdRow transaction={transaction} />
        <DateRow transaction={transaction} />
      </>
    );
  }
  // Period and percentage exist only once the deposit has loaded, so the rows that need them are
  // built inside the function that Section calls.
  return (
    <Section of={deposit} loading={<LoadingRows count={3} />}>
      {({ period, percentage }) => (
        <LockedEarnRows transaction={transaction}>
          <LabelValue
            label={t('history.detail.label.earn_period')}
            value={t('earn.locked.period.value.label', { days: period })}
          />
          <LabelValue label={t('history.locked_earn.apr.label')} value={`${formatNumber(percentage)}%`} />
        </LockedEarnRows>
      )}
    </Section>
  );
}

/**
 * The shared rows serve as a whole screen here, without children. Whatever is added to them
 * appears on this screen too.
 */
export const LockedEarnDisburseTransactionDetailScreen = LockedEarnRows;

/**
 * Uses the same query as the deposit screen but takes only the rate from the answer, so no period
 * is shown.
 */
export function LockedEarnInterestTransactionDetailScreen({ transaction }: BodyProps) {
  const { t } = useTranslation();
  // Looks the deposit up by the record's transaction_id, not by the reference_tx_id that the first
  // row shows.
  const deposit = useQueryEarnLockedDetail(transaction.transaction_id);
  return (
    <Section of={deposit} loading={<LoadingRows count={3} />}>
      {({ percentage }) => (
        <LockedEarnRows transaction={transaction}>
          <LabelValue label={t('history.locked_earn.apr.label')} value={`${formatNumber(percentage)}%`} />
        </LockedEarnRows>
      )}
    </Section>
  );
}
