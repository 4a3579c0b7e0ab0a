import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { K_LINK_ACADEMY, K_LINK_LEGAL_BASIS, type LinkByLanguage } from 'packages/config/constants';
import { customerKey } from 'packages/storage';

/** From this version of the app on, both codes can be asked for together. */
export const MFA_FEATURE_MIN_APP_VERSION = '>=3.42.0';

export const SECURITY_LEVEL_1_OTP = 1;
export const SECURITY_LEVEL_2_GAUTH = 2;
export const SECURITY_LEVEL_MAX_MFA = 3;

export const OTP_TIMER_IN_SECONDS = 60;
export const OTPChannel = { sms: 'sms', whatsapp: 'whatsapp' } as const;

export const CHANGE_NUMBER_REQUEST_REASON_MAXIMUM_CHARACTER = 250;
export const K_DELETE_ACCOUNT_REASON_MINIMUM_CHARACTER = 5;

/** Drafts of the selfie with the identity card, one for each request that asks for it. */
export const K_STORAGE_REQUEST_DELETE_ACCOUNT_IMAGE_DATA = customerKey('request_delete_account_image_data');
export const K_STORAGE_REQUEST_CHANGE_NUMBER_IMAGE_DATA = customerKey('request_change_number_image_data');

/** Stays when the customer leaves, or a log-out would allow the next request, and so it doesn't say whose it is. */
export const requestChangeNumberTimestampKey = (email: string) =>
  `request_change_number_timestamp_${bytesToHex(sha256(utf8ToBytes(email.toLowerCase())))}`;

export type AccountDeletionReason = { title: string; description?: string; webviewLink?: LinkByLanguage };

/** The reason that the customer writes. */
export const K_ACCOUNT_DELETION_REASON_OTHERS: AccountDeletionReason = { title: 'delete.reason.others.title' };
export const K_ACCOUNT_DELETION_REASON_DATA: AccountDeletionReason[] = [
  {
    title: 'delete.reason.security.title',
    description: 'delete.reason.security.desc',
    webviewLink: K_LINK_LEGAL_BASIS,
  },
  { title: 'delete.reason.rarely.title', description: 'delete.reason.rarely.desc' },
  { title: 'delete.reason.starting.title', description: 'delete.reason.starting.desc', webviewLink: K_LINK_ACADEMY },
  K_ACCOUNT_DELETION_REASON_OTHERS,
];

export const K_DELETE_ACCOUNT_REVIEW_DATA = [1, 2, 3].map((number) => ({
  title: `account.delete.check.${number}_title`,
  description: `account.delete.check.${number}_desc`,
}));
