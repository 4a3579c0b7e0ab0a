import { useIsActiveFocused } from 'modules/shared/controls/useIsActiveFocused';
import { useIsDarkModePromptDue } from 'modules/shared/theme/useIsDarkModePromptDue';
import { useQueryIsBiometricsOfferOver } from 'packages/auth/credentials';
import { K_STORAGE_KYC_RENEWAL_TIMESTAMP } from 'packages/auth/user';
import { defaultKVStore } from 'packages/storage';
import { useEffect } from 'react';
import { useQueryHasSeenKYCReverification } from '../reverification/queries';
import { K_KYC_RENEWAL_SCOPE_KTP, useRenewalRule } from './renewalRule';
import { showEKYCRenewalBottomSheet } from './showEKYCRenewalBottomSheet';

const SHOW_AFTER_MS = 1000;
const DAY_MS = 86_400_000;
const K_STORAGE_KYC_RENEWAL_COOLDOWN_PERIOD_DAYS = 7;

function isCoolingDown(): boolean {
  const putOffAt = defaultKVStore.getString(K_STORAGE_KYC_RENEWAL_TIMESTAMP);
  if (putOffAt === undefined) return false;
  return Date.now() - Date.parse(putOffAt) < K_STORAGE_KYC_RENEWAL_COOLDOWN_PERIOD_DAYS * DAY_MS;
}

/** Asks on the calling screen for fresh identity data, once a week and after everything else that is due there. */
export function useEKYCRenewalPrompt(): void {
  const { scopes } = useRenewalRule();
  const isLookedAt = useIsActiveFocused();
  const { data: hasSeenReverification } = useQueryHasSeenKYCReverification();
  const { data: isBiometricsOfferOver } = useQueryIsBiometricsOfferOver();
  const isDarkModePromptDue = useIsDarkModePromptDue();

  const needKTPReUpload = scopes.includes(K_KYC_RENEWAL_SCOPE_KTP);
  const isDue =
    scopes.length > 0 &&
    isLookedAt &&
    hasSeenReverification === true &&
    isBiometricsOfferOver === true &&
    !isDarkModePromptDue;

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => {
      if (!isCoolingDown()) showEKYCRenewalBottomSheet({ isHardBlock: false, needKTPReUpload });
    }, SHOW_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isDue, needKTPReUpload]);
}
