/*
 * Turns a priced confirmation into a request, and moves on only when the outcome is 'done'. With
 * an id, confirm changes that plan and rebuilds the stack as the DCA home screen with the plan's
 * detail on top; without one it creates a plan and resets to the success screen. On any other
 * outcome the customer stays on the page and can press again.
 */
import { useTranslation } from 'packages/i18n';
import { navigationService, type RouteParams } from 'packages/navigation';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_DCA_CLICK_UPDATE_MODIFY_DCA } from 'packages/tracking/events';
import { useMutateChangeDCAPlan, useMutateCreateDCAPlan } from '../changes';
import { K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONFIRMATION_BASKET_DCA } from '../events';
import { toPlanPayload } from '../toPlanPayload';

/** Creates the plan that was priced, or changes the one that was edited. No way back leads here afterwards. */
export function useConfirmPlan({
  confirmationDCAData: priced,
  id,
  changed,
  schedule,
}: RouteParams['DCAPlanConfirmationScreen']) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const creation = useMutateCreateDCAPlan();
  const change = useMutateChangeDCAPlan();
  // The schedule is spread in last, so the one from the route wins over any that the priced data
  // carries.
  const plan = { ...priced, amount: priced.purchase_amount, schedule };
  const isMultiToken = priced.assets.length > 1;

  const create = async () => {
    const outcome = await creation.press(toPlanPayload(plan));
    if (outcome.is !== 'done') return;
    void navigationService.resetWithHomeScreen('DCASuccessScreen', { isMultiToken, asset: priced.asset });
  };
  const update = async (id: string) => {
    logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_UPDATE_MODIFY_DCA);
    const outcome = await change.press({ id, changed, ...toPlanPayload(plan) });
    if (outcome.is !== 'done') return;
    await navigationService.resetBulkWithHomeScreen([
      { name: 'DCAHomeScreen' },
      { name: 'DCAScheduleDetailV2Screen', params: { id } },
    ]);
    void SnackbarService.show({ description: t('dca.edit.success.snackbar') });
  };
  return {
    isBusy: creation.isBusy || change.isBusy,
    confirm: () => {
      // Logged at the press, before the request, for a changed basket as well as a new one.
      if (isMultiToken) logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONFIRMATION_BASKET_DCA);
      return id ? update(id) : create();
    },
  };
}
