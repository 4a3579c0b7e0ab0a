import { K_HISTORY_FILTER_STATUS_FAILED, K_HISTORY_FILTER_STATUS_SUCCESS } from 'modules/pro/shared/public';
import i18n from 'packages/i18n';

/** How a transfer between own wallets stands, in a colour and in words. */
export function getTransferDataByStatus(status: string) {
  if (status === K_HISTORY_FILTER_STATUS_FAILED) return { color: 'alertDanger', statusText: 'Failed' } as const;
  if (status === K_HISTORY_FILTER_STATUS_SUCCESS) {
    return { color: 'alertSuccess', statusText: i18n.t('pro.tx_details.completed.label') } as const;
  }
  return { color: 'alertWarning', statusText: i18n.t('pro.tx_details.in_progress.label') } as const;
}
