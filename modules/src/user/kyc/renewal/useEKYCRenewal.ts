import { useAuthBoundStore } from 'packages/auth';
import { navigateToEKYCRenewal } from './navigateToEKYCRenewal';
import { renewalScopes } from './renewalRule';

/** Whether the exchange wants fresh identity data of this customer, and the way there. */
export function useEKYCRenewal() {
  const needRenewal = useAuthBoundStore(() => renewalScopes().length > 0);
  return { needRenewal, navigateToEKYCRenewal };
}
