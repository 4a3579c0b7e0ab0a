import { customerKey } from 'packages/storage';

// How far the customer has come with the verification for futures.
export const K_STORAGE_PERPS_KYC_DRAFT_DATA = customerKey('perps_kyc_draft_data');
export const K_STORAGE_PERPS_KYC_HAS_SEEN_INTRO = customerKey('perps_kyc_has_seen_intro');
export const K_STORAGE_PERPS_KYC_AGREE_DATETIME = customerKey('agree_perps_kyc_datetime');
export const K_STORAGE_PERPS_KYC_TNC_TOOLTIP_SHOWN = customerKey('perps_kyc_tnc_tooltip_shown');
export const K_STORAGE_PERPS_KYC_LAST_STEP = customerKey('perps_kyc_last_step');
/** The last status that the messaging service was told. */
export const K_STORAGE_PERPS_KYC_STATUS_KEY = customerKey('K_STORAGE_PERPS_KYC_STATUS_KEY');
/** The guided trial trade was finished. */
export const K_STORAGE_PERPS_DEMO_COMPLETED = customerKey('K_STORAGE_DEMO_COMPLETED');
