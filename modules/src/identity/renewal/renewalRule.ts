import { useQueryUserDetail } from 'packages/account';
import { type KYCData, useAuth } from 'packages/auth';

export type RenewalSheetOptions = {
  /** The customer cannot go on without the renewal. */
  isHardBlock: boolean;
  needKTPReUpload: boolean;
};

/** What a renewal can keep a customer from. */
export const K_KYC_RENEWAL_PERMISSION_TRADE = 'trade';
export const K_KYC_RENEWAL_PERMISSION_SEND = 'send';
export const K_KYC_RENEWAL_PERMISSION_WITHDRAW = 'withdraw';
export type RenewalPermission =
  | typeof K_KYC_RENEWAL_PERMISSION_TRADE
  | typeof K_KYC_RENEWAL_PERMISSION_SEND
  | typeof K_KYC_RENEWAL_PERMISSION_WITHDRAW;

/** A new photo of the identity card is needed. */
export const K_KYC_RENEWAL_SCOPE_KTP = 'ktp';

export type RenewalRule = { scopes: string[]; blockedPermissions: string[]; identity?: KYCData | null };

/** What the exchange wants to be renewed; it stands in the customer's own record. */
export function useRenewalRule(): RenewalRule {
  const { isLoggedIn, user } = useAuth();
  const { data: fresh } = useQueryUserDetail({ enabled: isLoggedIn });
  // Until the fresh record is there, what was known at the last start holds.
  const identity = isLoggedIn ? (fresh ?? user)?.kyc_data : undefined;
  const { scopes = [], block_permissions = [] } = identity?.additional_rule?.renewal_rule ?? {};
  return { scopes, blockedPermissions: block_permissions, identity };
}
