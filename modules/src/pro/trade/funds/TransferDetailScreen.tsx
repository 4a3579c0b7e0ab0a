/*
 * Shows one transfer between own wallets, found by its id in the funds history rather than by a
 * request of its own. The entry from the route, if there is one, is shown until the history
 * answers and also when the history does not contain it. MovementPage passes the known entry to
 * Transfer, which lays out the wallets, time, id and status.
 */
import { type TransferHistoryEntry, transfersIn, transferTypes } from 'modules/pro/shared/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useFundsHistory } from '../history/queries';
import { TRANSFER_HISTORY_TEST_LABELS as ids } from '../history/testIds';
import { getHistoryFilterMinimumDate, K_HISTORY_FILTER_TIME_RANGE_3M } from '../history/window';
import { writeMoment } from '../writeMoment';
import { HelpSection } from './HelpSection';
import { MovementDetail, MovementPage, StatusValue } from './MovementDetail';
import { getTransferDataByStatus } from './transferStatus';

/** One transfer between the customer's own wallets. */
export default function TransferDetailScreen() {
  const { id, details } = useCommonProps<'TransferDetailScreen'>().route.params;
  const days = {
    timeRange: K_HISTORY_FILTER_TIME_RANGE_3M,
    startDate: getHistoryFilterMinimumDate(),
    endDate: new Date(),
  };
  // Asks for every transfer type, because the id alone does not say which type the sought entry
  // has.
  const all = useFundsHistory(days, { type: transferTypes });
  // Null once the exchange has answered without it: then there is nothing left to wait for.
  const found = all.data && (transfersIn(all.data).find((each) => each.id === id) ?? null);
  // The order matters: the entry found in the history, then the one from the route. The last found
  // looks redundant but keeps null apart from undefined when the route brought nothing: undefined
  // means the answer is still awaited, null that it came without this id.
  return (
    <MovementPage of={{ ...all, data: found ?? details ?? found }}>
      {(known) => <Transfer details={known} />}
    </MovementPage>
  );
}

function Transfer({ details }: { details: TransferHistoryEntry }) {
  const { t } = useCommonProps();
  const { asset, amount, created_at, id, sender, receiver, status } = details;
  const { color, statusText } = getTransferDataByStatus(status);
  return (
    <MovementDetail
      title={t('pro.trx_details.transfer.title', { currency: asset })}
      asset={asset}
      amount={amount}
      ids={{ title: ids.TXT_TRANSFER_TYPE, amount: ids.TXT_TRANSFER_AMOUNT }}
    >
      <LabelValue label={t('pro.trade.transfer.title')} value={`${sender} -> ${receiver}`} />
      <LabelValue label={t('pro.trx_details.time.label')} value={writeMoment(created_at)} />
      <LabelValue label={t('pro.trx_details.id.label')} value={id} isAbleToCopyValue />
      <LabelValue label={t('pro.tx_details.status.label')} value={<StatusValue color={color} text={statusText} />} />
      <HelpSection id={id} />
    </MovementDetail>
  );
}
