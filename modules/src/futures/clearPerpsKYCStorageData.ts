import { AppAsyncStorage } from 'packages/storage';

/** The last futures verification status that the messaging service was told. */
export const K_STORAGE_PERPS_KYC_STATUS_KEY = 'K_STORAGE_PERPS_KYC_STATUS_KEY';

const KEYS = [
  'perps_kyc_draft_data',
  'perps_kyc_has_seen_intro',
  'agree_perps_kyc_datetime',
  'perps_kyc_tnc_tooltip_shown',
  'perps_kyc_last_step',
  K_STORAGE_PERPS_KYC_STATUS_KEY,
];

/** Forgets how far the customer came with the verification for futures. */
export async function clearPerpsKYCStorageData(): Promise<void> {
  await Promise.all(KEYS.map(AppAsyncStorage.removeItem));
}
