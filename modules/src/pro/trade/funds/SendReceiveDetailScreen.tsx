/*
 * Shows a single deposit or withdrawal in full. The route brings its ids and possibly the entry
 * the list already had; the query asks for the entry again, and MovementPage hands whichever is
 * known to Funding. Funding turns it into a title, an amount, a status and a set of labelled rows,
 * followed by an explorer link and help.
 */
import { renameIDRT } from 'modules/pro/core/public';
import { type FundsHistoryEntry, isDepositHistory } from 'modules/pro/shared/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { isWebAddress } from 'packages/components/links/isWebAddress';
import { openBrowserView } from 'packages/platform/systemBrowser';
import { Button } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useFundingDetail } from '../history/queries';
import { SEND_RECEIVE_HISTORY_TEST_LABELS as ids } from '../history/testIds';
import { writeMoment } from '../writeMoment';
import { HelpSection } from './HelpSection';
import { getSendReceiveDataByStatus, titleOf } from './kinds';
import { MovementDetail, MovementPage, StatusValue } from './MovementDetail';

/** One deposit or withdrawal: where it came from or went, and how it stands. */
export default function SendReceiveDetailScreen() {
  const { deposit_id, withdrawal_id, details } = useCommonProps<'SendReceiveDetailScreen'>().route.params;
  // A fresh answer wins over the entry from the route, which fills in while the query has no data.
  // The query's other fields are passed on unchanged, so the page still sees its real state.
  const query = useFundingDetail({ deposit_id, withdrawal_id });
  return (
    <MovementPage of={{ ...query, data: query.data ?? details }}>{(known) => <Funding details={known} />}</MovementPage>
  );
}

function Funding({ details }: { details: FundsHistoryEntry }) {
  const { t } = useCommonProps();
  const { asset, amount, created_at, status, fee, network, address, memo, username, metadata } = details;
  const { color, text } = getSendReceiveDataByStatus(status);
  const currency = renameIDRT(asset);
  // Takes the deposit id first and the withdrawal id only when there is none, so the help section
  // gets a string in either case.
  const id = details.deposit_id || details.withdrawal_id || '';
  const isIn = isDepositHistory(details);
  const { explorer_url: explorer } = details;
  // Each row is a label key, a value and whether it can be copied. Rows without a value are
  // skipped when drawn, so optional fields need no check here. A fee of '0' is a non-empty string
  // and still gets its row, while a missing fee gets none.
  const rows: [label: string, value: string | undefined, isCopied?: boolean][] = [
    ['pro.trx_details.time.label', writeMoment(created_at)],
    ['pro.trx_details.network.label', network],
    [isIn ? 'pro.trx_details.from.label' : 'pro.trx_details.to.label', username],
    [isIn ? 'pro.trx_details.from.label' : 'pro.trx_details.to.label', address, true],
    ['pro.trx_details.memo.label', memo, true],
    ['pro.trx_details.bank.label', metadata?.bank_name],
    ['pro.trx_details.beneficiary.label', metadata?.beneficiary_name],
    ['pro.trx_details.fee.label', fee && `${currency} ${bn(fee).toFormat()}`],
    ['pro.trx_details.id.label', details.tx_id, true],
  ];
  // Username and address share one label, so rows are keyed by their place. Places are stable
  // because empty rows are skipped only while drawing, not removed from the array. The explorer
  // button appears only if isWebAddress accepts the value.
  return (
    <MovementDetail
      title={t(titleOf(details), { currency })}
      asset={currency}
      amount={amount}
      ids={{ title: ids.TXT_SEND_RECEIVE_TYPE, amount: ids.TXT_SEND_RECEIVE_AMOUNT }}
    >
      <LabelValue
        label={t('pro.tx_details.status.label')}
        value={<StatusValue color={color} text={text ? t(text) : '-'} />}
      />
      {rows.map(([label, value, isCopied], place) =>
        value ? <LabelValue key={place} label={t(label)} value={value} isAbleToCopyValue={isCopied} /> : null,
      )}
      {isWebAddress(explorer) && (
        <Button
          variant="text-button"
          onPress={() => void openBrowserView(explorer)}
          testID={ids.LINK_SEND_RECEIVE_EXPLORER}
        >
          {t('pro.trx_details.explorer.cta')}
        </Button>
      )}
      <HelpSection id={id} testID={ids.BTN_HELP} />
    </MovementDetail>
  );
}
