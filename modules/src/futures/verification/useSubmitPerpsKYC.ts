/*
 * Gives a function that sends the form and acts on the outcome. It first asks whether the exchange
 * already has the answers and sends them only if not. Receipt deletes the draft and leads to the
 * result screen; a loss shows a snackbar and keeps the draft.
 */
import { useQueryClient } from '@tanstack/react-query';
import { deliver } from 'modules/identity/ekyc/form/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';
import { sameCustomer, useFetch } from 'packages/network';
import { defaultKVStore } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PERPS_KYC_SUBMIT_FORM } from 'packages/tracking/events';
import { useRef } from 'react';
import { fetchPerpsKYC, K_PERPS_KYC_DETAIL_QUERY_KEY } from '../kyc/api';
import { K_STORAGE_PERPS_KYC_AGREE_DATETIME } from '../kyc/storageKeys';
import type { PerpsKYCPayload } from './answers';
import { submitPerpsKYC } from './api';
import { deletePerpsKYCDraft } from './draft';

/** Sends the form of a customer who has just agreed to the terms. */
export function useSubmitPerpsKYC() {
  const { t } = useTranslation();
  const tracking = useTracking();
  const client = useQueryClient();
  const send = useFetch(submitPerpsKYC);
  const ask = useFetch(fetchPerpsKYC);
  // A ref changes at once, so a second tap is turned away even before the next render.
  const isBusy = useRef(false);

  // Used both before sending and by deliver as its check. Any status other than these two, or
  // none, counts as not arrived.
  const hasArrived = async () => {
    const status = (await ask()).data.data.kyc_futures?.status;
    return status === 'pending' || status === 'approved';
  };
  return async (payload: PerpsKYCPayload) => {
    if (isBusy.current) return;
    isBusy.current = true;
    const agreedAt = new Date().toISOString();
    tracking.logEvent(K_TRACKING_DOVRA_PERPS_KYC_SUBMIT_FORM, { agree_perps_kyc_datetime: agreedAt });
    defaultKVStore.set(K_STORAGE_PERPS_KYC_AGREE_DATETIME, agreedAt);
    // Taken before the wait. If isBack then says no, the draft, the screen and the cache are left
    // alone.
    const customer = sameCustomer();
    try {
      // The exchange may have got them from another device since the form was opened.
      const sendOnce = async () => (await hasArrived()) || send(payload);
      const outcome = await coverWhile(() => deliver(sendOnce, hasArrived));
      if (!(await customer.isBack())) return;
      if (outcome === 'received') {
        deletePerpsKYCDraft();
        void endTask();
        void navigationService.resetWithFeatureStack('PerpsKYCResultScreen', { bankStatus: 'pending' });
      } else if (outcome === 'lost') {
        void SnackbarService.show({ type: 'danger', description: t('kyc.submit.lost.snackbar') });
      }
      // Also after a refusal: the exchange may have the answers from another device.
      void client.invalidateQueries({ queryKey: [K_PERPS_KYC_DETAIL_QUERY_KEY] });
    } finally {
      // Reached after an early return or an error too; otherwise every later call would be
      // ignored.
      isBusy.current = false;
    }
  };
}
