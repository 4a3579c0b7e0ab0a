import { K_STORAGE_KYC_RENEWAL_TIMESTAMP } from 'packages/auth/user';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { K_KYC_RENEWAL_SCOPE_KTP, useRenewalRule } from './renewalRule';
import { showEKYCRenewalBottomSheet } from './showEKYCRenewalBottomSheet';

const DAY_MS = 86_400_000;
const K_STORAGE_KYC_RENEWAL_COOLDOWN_PERIOD_DAYS = 7;

function isCoolingDown(): boolean {
  const putOffAt = defaultKVStore.getString(K_STORAGE_KYC_RENEWAL_TIMESTAMP);
  if (putOffAt === undefined) return false;
  return Math.abs(Date.now() - Date.parse(putOffAt)) < K_STORAGE_KYC_RENEWAL_COOLDOWN_PERIOD_DAYS * DAY_MS;
}

/** Asks on the calling screen for fresh identity data, once a week and after everything else that is due there. */
export function useEKYCRenewalPrompt(): void {
  const { scopes } = useRenewalRule();
  usePrompt({
    kind: 'reminder',
    isDue: scopes.length > 0 && !isCoolingDown(),
    open: () =>
      showEKYCRenewalBottomSheet({ isHardBlock: false, needKTPReUpload: scopes.includes(K_KYC_RENEWAL_SCOPE_KTP) }),
  });
}
