/*
 * Sends the collected values as a first record or as an update, and acts on the outcome. Each
 * request goes to `deliver` together with a check that asks whether the record has arrived. `send`
 * tells the customer of a lost submission; after a received one it ends the task, drops the saved
 * data, moves to the success screen and marks the KYC queries as stale.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { deleteSavedKYCData } from 'packages/auth/user';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';
import { RetailQueryKeys, sameCustomer, useFetch } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_SUBMIT_KYC } from 'packages/tracking/events';
import { submitFirstVersion } from '../ekyc/submission/api';
import { deliver } from '../ekyc/submission/deliver';
import { useIsUnderReview } from '../ekyc/submission/useIsUnderReview';
import { useQueryNeedUpdateKYC } from '../reverification/queries';
import { updateKYC } from './api';
import type { KYCValues } from './types';

/** The end of the wizard: sends the record, the first one or one that takes the place of an older one. */
export function useSendRecord(isReVerification: boolean) {
  const { t } = useTranslation();
  const tracking = useTracking();
  const queryClient = useQueryClient();
  const create = useFetch(submitFirstVersion);
  const update = useFetch(updateKYC);
  const isUnderReview = useIsUnderReview();
  const { refetch } = useQueryNeedUpdateKYC();
  // A failed refetch can still carry data from an earlier answer, so isSuccess is required before
  // the status counts.
  const isUpdated = async () => {
    const { data, isSuccess } = await refetch();
    return isSuccess && data?.status === 'waiting_approval';
  };

  const { mutateAsync, isPending } = useMutation({
    mutationFn: (values: KYCValues) =>
      isReVerification ? deliver(() => update(values), isUpdated) : deliver(() => create(values), isUnderReview),
  });
  useLoadingPopup(isPending);

  const send = async (values: KYCValues) => {
    // Logged before the request, so the event counts attempts, including those that fail.
    tracking.logEvent(K_TRACKING_DOVRA_SUBMIT_KYC);
    // Must be taken before the await. If isBack() then answers false, the outcome is dropped: no
    // message, no navigation, no clean-up.
    const customer = sameCustomer();
    const submission = await mutateAsync(values);
    if (!(await customer.isBack())) return;
    if (submission === 'lost') {
      return SnackbarService.show({ type: 'danger', description: t('kyc.submit.lost.snackbar') });
    }
    // Any other outcome leaves the wizard as it is, with its saved data in place.
    if (submission !== 'received') return;
    void endTask();
    void deleteSavedKYCData();
    void navigationService.reset('KYCRegistrationSuccessScreen');
    for (const key of [RetailQueryKeys.KYC_QUERY_KEY, RetailQueryKeys.KYC_NEED_UPDATE_QUERY_KEY]) {
      void queryClient.invalidateQueries({ queryKey: [key] });
    }
  };
  return { send, isPending };
}
