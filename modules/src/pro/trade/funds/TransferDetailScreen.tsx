import { renameIDRT } from 'modules/pro/core/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { TRANSFER_HISTORY_TEST_LABELS as ids } from '../history/testIds';
import { getTransferDataByStatus } from './funding';
import { HelpSection } from './HelpSection';
import { MovementDetail, StatusValue, useMoment } from './MovementDetail';

/** One transfer between the customer's own wallets. */
export default function TransferDetailScreen() {
  const { t, route } = useCommonProps<'TransferDetailScreen'>();
  const at = useMoment();
  const { asset, amount, created_at, id, sender, receiver, status } = route.params.details;
  const { color, statusText } = getTransferDataByStatus(status);
  return (
    <MovementDetail
      title={t('pro.trx_details.transfer.title', { currency: renameIDRT(asset) })}
      asset={asset}
      amount={amount}
      ids={{ title: ids.TXT_TRANSFER_TYPE, amount: ids.TXT_TRANSFER_AMOUNT }}
    >
      <LabelValue label={t('pro.trade.transfer.title')} value={`${sender} -> ${receiver}`} />
      <LabelValue label={t('pro.trx_details.time.label')} value={at(created_at)} />
      <LabelValue label={t('pro.trx_details.id.label')} value={id} isAbleToCopyValue />
      <LabelValue label={t('pro.tx_details.status.label')} value={<StatusValue color={color} text={statusText} />} />
      <HelpSection id={id} />
    </MovementDetail>
  );
}
