import { navigateToEKYCRenewal } from './navigateToEKYCRenewal';
import { K_KYC_RENEWAL_SCOPE_KTP, type RenewalPermission, useRenewalRule } from './renewalRule';
import { showEKYCRenewalBottomSheet } from './showEKYCRenewalBottomSheet';

/** Whether the exchange wants fresh identity data of this customer, what that blocks, and the way there. */
export function useEKYCRenewal() {
  const rule = useRenewalRule();
  const needKTPReUpload = rule.scopes.includes(K_KYC_RENEWAL_SCOPE_KTP);
  return {
    needRenewal: rule.scopes.length > 0,
    renewalScopes: rule.scopes,
    navigateToEKYCRenewal: () => void navigateToEKYCRenewal(rule),
    /** The last question before money moves. A customer who is refused is shown why. */
    isPermissionGranted(permission: RenewalPermission): boolean {
      if (!rule.blockedPermissions.includes(permission)) return true;
      showEKYCRenewalBottomSheet({ isHardBlock: true, needKTPReUpload });
      return false;
    },
  };
}
