/*
 * Sends a plan off to be priced and moves on to the confirmation screen with the answer. A call
 * passes the KYC guard first, then the trade permission, and only then becomes a request. If the
 * answer is the error for too many plans, a sheet says so instead.
 */
import { useNavigation } from '@react-navigation/native';
import { K_KYC_RENEWAL_PERMISSION_TRADE, useEKYCRenewal, useKYCGuardCallback } from 'modules/identity/public';
import { navigationService } from 'packages/navigation';
import type { ApiError } from 'packages/network';
import { useTracking } from 'packages/tracking';
import { useMutateDCAConfirmationData } from '../changes';
import { K_ERROR_CODE_DCA_MAX_PLAN_LIMIT } from '../constants';
import { K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONTINUE_ASSET_ALLOCATION } from '../events';
import type { PlanPart } from '../records';
import type { PlanDraft } from './planForm';
import { showMaxPlanReached } from './sheets';

type Priced = { plan: PlanDraft; changed: PlanPart[]; paymentMethod: string };

/** Lets verified customers have the plan priced, and shows them what it costs. */
export function usePricePlan() {
  const navigation = useNavigation();
  const { logEvent } = useTracking();
  const { validateKYC } = useKYCGuardCallback();
  const { isPermissionGranted } = useEKYCRenewal();
  const { mutate, isPending } = useMutateDCAConfirmationData();

  const price = ({ plan: { id, title, amount, shares, schedule }, changed, paymentMethod }: Priced) => {
    // Without the permission it ends here: nothing is logged or sent, and isBusy stays false.
    if (!isPermissionGranted(K_KYC_RENEWAL_PERMISSION_TRADE)) return;
    const isBasket = shares.length > 1;
    if (isBasket) logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONTINUE_ASSET_ALLOCATION);
    // The presence of an id decides between update and create. Allocations go out as numbers, the
    // amount as the string of digits. The title is sent, trimmed, for baskets only. What has
    // changed isn't part of the request; it goes to the confirmation screen.
    mutate(
      {
        action: id ? 'update' : 'create',
        assets: shares.map(({ id, allocation }) => ({ allocation: Number(allocation), id })),
        payment_method: paymentMethod,
        purchase_amount: amount,
        schedule,
        ...(isBasket && { title: title.trim() }),
      },
      {
        onSuccess: (data) => {
          // Whoever has left meanwhile is not called back.
          if (!navigation.isFocused()) return;
          void navigationService.push('DCAPlanConfirmationScreen', {
            confirmationDCAData: data,
            id,
            changed,
            schedule,
          });
        },
        // Only the plan limit is handled here. The optional chain lets an error without a response
        // pass through without a sheet.
        onError: (error) => {
          const { response } = error as ApiError;
          if (response?.data?.error?.code === K_ERROR_CODE_DCA_MAX_PLAN_LIMIT) showMaxPlanReached();
        },
      },
    );
  };
  // The guard receives the pricing as a callback, so it decides whether and when that runs. isBusy
  // covers the request alone.
  return { price: (priced: Priced) => validateKYC({ callback: () => price(priced) }), isBusy: isPending };
}
