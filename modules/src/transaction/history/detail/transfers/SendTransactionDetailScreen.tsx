/*
 * Draws a sent transfer: who it went to, the usual rows, the network, the fees and the total. The
 * party comes from the record's to_address and serves both the recipient card and the network row.
 * The fee rows and the blockchain fee explain themselves when pressed.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { TouchableOpacity } from 'packages/tessel-ui';
import type { BodyProps } from '../BodyProps';
import { AmountWithWorth, BorderDashed, DateRow, FeeValue, StatusRow, TransactionIdRow } from '../rows';
import { Counterparty } from './Counterparty';
import { HelpLabel } from './HelpLabel';
import { IDRTFeeRows } from './IDRTFeeRows';
import { NetworkRow } from './NetworkRow';

export function SendTransactionDetailScreen(body: BodyProps) {
  const { t } = useTranslation();
  const { transaction } = body;
  // May be missing. Counterparty then draws nothing, while the network row can still appear for an
  // internal transfer.
  const party = transaction.correspondent_address?.to_address;
  // Only informs, so the popup has no cancel button and nothing happens on confirming.
  const explainFee = () =>
    void PopupService.show({
      title: t('blockchain_fee.popup.title'),
      description: t('blockchain_fee.popup.desc'),
      confirmText: t('home.transfer_time_popup.button'),
      showCancel: false,
    });
  // The IDRT rows need no check around them, as they draw nothing without fees. The free text
  // given to FeeValue is for a transfer with no fee; a waived fee has its own wording there.
  return (
    <>
      <Counterparty {...body} title={t('history.detail.label.to')} party={party} />
      <TransactionIdRow transaction={transaction} />
      <StatusRow transaction={transaction} />
      <DateRow transaction={transaction} />
      <NetworkRow transaction={transaction} party={party} />
      <IDRTFeeRows {...body} />
      <TouchableOpacity onPress={explainFee}>
        <LabelValue
          label={<HelpLabel text={t('history.detail.label.blockchain_fee')} />}
          value={<FeeValue transaction={transaction} free={t('send.review.label.free_transfers')} />}
        />
      </TouchableOpacity>
      <BorderDashed />
      <LabelValue
        isLabelBold
        label={t('history.detail.label.total')}
        value={<AmountWithWorth isBold transaction={transaction} amount="total_amount" />}
      />
    </>
  );
}
