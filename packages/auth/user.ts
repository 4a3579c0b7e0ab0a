import { deletePictures } from 'packages/platform/images/kept';
import { AppAsyncStorage, customerKey, defaultKVStore, encryptedKVStore, whenCustomerLeaves } from 'packages/storage';
import { COLUMN_WIDTH } from 'packages/utils/useColumnWidth';
import { Dimensions } from 'react-native';
import { requestChangeNumberTimestampKey } from './account';
import type { UserDetail } from './types';

export {
  getApiLevelSync,
  getAppName,
  getAppVersion,
  getBundleId,
  getDeviceBrand,
  getDeviceId,
  getDeviceName,
  getDeviceType,
  getFontScale,
  getOS,
} from 'packages/platform/application';
export * from './account';
export {
  ensureDeviceId,
  generateRandomDeviceId,
  getDeviceIdWithFallback,
  getUserAgent,
  takeMadeUpDeviceId,
} from './device';

export const isUserV3Type = (user?: UserDetail) => user?.setting !== undefined;
export const isUserMFAEnabled = (user?: UserDetail) => isUserV3Type(user) && Boolean(user?.setting?.mfa?.enabled);

/** The server's record with what the screens read beside it. */
export const extendUserData = (user?: Omit<UserDetail, 'user_id'>): UserDetail | undefined =>
  user && {
    ...user,
    fullname: user.kyc_data?.full_name ?? '',
    gauth: { enabled: user.setting?.authenticator?.enabled ?? false },
    preference_language: user.setting?.language?.value ?? '',
    user_id: user.id,
  };

/** The name of a way to get codes, as customers know it. */
export function getChannelLabel(channel: string): string {
  const labels: Record<string, string | undefined> = { email: 'Email', sms: 'SMS', whatsapp: 'WhatsApp' };
  return labels[channel] ?? channel.charAt(0).toUpperCase() + channel.slice(1).toLowerCase();
}

/** Between the identity card's outline and each side of the camera. */
export const K_KTP_MASK_PADDING = 16;

export function getKTPMaskSize() {
  const cardWidth = Math.round(Math.min(Dimensions.get('window').width, COLUMN_WIDTH) - 2 * K_KTP_MASK_PADDING);
  return { cardWidth, cardHeight: Math.round(cardWidth / 1.5) };
}

export const K_STORAGE_KYC_PHONE_NUMBER_DATA = customerKey('kyc_phone_number_data');
export const K_STORAGE_KYC_IDENTITY_TYPE_DATA = customerKey('kyc_identity_type_data');
export const K_STORAGE_KYC_IDENTITY_PHOTO_KTP_IMAGE_DATA = customerKey('kyc_identity_photo_ktp_image_data');
export const K_STORAGE_KYC_IDENTITY_PHOTO_PASSPORT_IMAGE_DATA = customerKey('kyc_identity_photo_passport_image_data');
export const K_STORAGE_KYC_IDENTITY_HAS_UPLOAD_KTP = customerKey('kyc_identity_has_upload_ktp');
/** In the encrypted store: a bank asks for just these to prove who calls. */
export const K_STORAGE_KYC_IDENTITY_FORM_DATA = customerKey('kyc_identity_form_data');
export const K_STORAGE_KYC_IDENTITY_FORM_HAS_SUBMITTED = customerKey('kyc_identity_form_has_submitted');
export const K_STORAGE_KYC_LAST_STEP = customerKey('kyc_last_step');
export const K_STORAGE_KYC_IDENTITY_FORM_LAST_PAGE = customerKey('kyc_identity_form_last_page');
/** When the customer last put off the renewal of their identity data. */
export const K_STORAGE_KYC_RENEWAL_TIMESTAMP = customerKey('kyc_renewal_timestamp');

whenCustomerLeaves(deletePictures);

/** Forgets what the customer has entered for the identity verification so far, and the photos. */
export async function deleteSavedKYCData(): Promise<void> {
  deletePictures();
  await Promise.all(
    [
      K_STORAGE_KYC_PHONE_NUMBER_DATA,
      K_STORAGE_KYC_IDENTITY_TYPE_DATA,
      K_STORAGE_KYC_IDENTITY_PHOTO_KTP_IMAGE_DATA,
      K_STORAGE_KYC_IDENTITY_PHOTO_PASSPORT_IMAGE_DATA,
      K_STORAGE_KYC_IDENTITY_HAS_UPLOAD_KTP,
      K_STORAGE_KYC_IDENTITY_FORM_DATA,
      K_STORAGE_KYC_IDENTITY_FORM_HAS_SUBMITTED,
      K_STORAGE_KYC_LAST_STEP,
      K_STORAGE_KYC_IDENTITY_FORM_LAST_PAGE,
    ].map(AppAsyncStorage.removeItem),
  );
  encryptedKVStore.delete(K_STORAGE_KYC_IDENTITY_FORM_DATA);
}

const HOUR_MS = 3_600_000;

/** A new phone number can be asked for once a day. */
export function isChangeNumberRequestRecent(email: string): boolean {
  const requestedAt = defaultKVStore.getString(requestChangeNumberTimestampKey(email));
  return requestedAt !== undefined && Math.abs(Date.now() - Date.parse(requestedAt)) < 24 * HOUR_MS;
}
