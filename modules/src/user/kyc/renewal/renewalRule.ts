import { useAuthBoundStore } from 'packages/auth';

export type RenewalSheetOptions = {
  /** The customer cannot go on without the renewal. */
  isHardBlock: boolean;
  needKTPReUpload: boolean;
};

/** What the exchange wants to be renewed; it stands in the customer's own record. */
export const renewalScopes = () =>
  useAuthBoundStore.getState().auth.user?.kyc_data?.additional_rule?.renewal_rule?.scopes ?? [];
