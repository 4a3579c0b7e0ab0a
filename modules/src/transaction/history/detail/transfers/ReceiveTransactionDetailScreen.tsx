/*
 * Draws a received transfer: who it came from, the usual rows and the network. If IDRT fees were
 * taken, a breakdown follows, from the received amount through the fees to the total.
 */
import { getAmount, getFilteredIDRTFees } from 'modules/records/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import type { BodyProps } from '../BodyProps';
import { BorderDashed, DateRow, Rule, SHORT, StatusRow, TransactionIdRow } from '../rows';
import { Counterparty } from './Counterparty';
import { IDRTFeeRows } from './IDRTFeeRows';
import { NetworkRow } from './NetworkRow';

/**
 * Takes the props whole, since Counterparty and the fee rows need the wallet besides the
 * transaction.
 */
export function ReceiveTransactionDetailScreen(body: BodyProps) {
  const { t } = useTranslation();
  const { transaction } = body;
  const party = transaction.correspondent_address?.from_address;
  // Decides on the breakdown as a whole, so that rules and totals never stand there without a fee.
  // Both totals come from the record, total_amount above the fees and transfer_amount below;
  // nothing is subtracted here.
  const hasFee = getFilteredIDRTFees(transaction.transaction_amount.additional_fees).length > 0;
  return (
    <>
      <Counterparty {...body} title={t('history.detail.label.from')} party={party} />
      <TransactionIdRow transaction={transaction} />
      <StatusRow transaction={transaction} />
      <DateRow transaction={transaction} pattern={SHORT} />
      <NetworkRow transaction={transaction} party={party} />
      {hasFee && (
        <>
          <Rule />
          <LabelValue label={t('send.received_amount.label')} value={getAmount(transaction, 'total_amount')} />
          <IDRTFeeRows {...body} />
          <BorderDashed />
          <LabelValue
            isLabelBold
            isValueBold
            label={t('send.total_received_amount.label')}
            value={getAmount(transaction, 'transfer_amount')}
          />
        </>
      )}
    </>
  );
}
