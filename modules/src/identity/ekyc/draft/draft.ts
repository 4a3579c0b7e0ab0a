import type { KYCData } from 'packages/auth';
import {
  K_STORAGE_KYC_IDENTITY_FORM_DATA,
  K_STORAGE_KYC_IDENTITY_FORM_LAST_PAGE,
  K_STORAGE_KYC_IDENTITY_HAS_UPLOAD_KTP,
  K_STORAGE_KYC_IDENTITY_PHOTO_KTP_IMAGE_DATA,
  K_STORAGE_KYC_IDENTITY_PHOTO_PASSPORT_IMAGE_DATA,
  K_STORAGE_KYC_IDENTITY_TYPE_DATA,
} from 'packages/auth/user';
import type { Picture } from 'packages/platform/images';
import { deletePictures, findPicture, keepPicture } from 'packages/platform/images/kept';
import { defaultKVStore, encryptedKVStore } from 'packages/storage';
import { type BirthDate, readBirthDate } from '../../birthDate';
import type { KYCOption } from '../../options/types';

/** As the exchange writes it. */
export const K_DEFAULT_COUNTRY = 'INDONESIA';
/** Only Indonesia's regions are known: an address elsewhere names none. */
export const isIndonesia = (country?: string) => country?.toUpperCase() === K_DEFAULT_COUNTRY;

export type IdentityType = 'KTP' | 'Passport';

type TextFields = Omit<KYCData, 'additional_rule' | 'dob' | 'full_name' | 'id_type' | 'marital_status'>;

/** What the customer has entered so far. What the card says beyond the pages stays in it. */
export type IdentityDraft = TextFields & {
  fullname?: string;
  dob?: BirthDate;
  /** The option, or its name or id as a card or an older record has it. */
  marital_status?: KYCOption | string;
  /** Whether the exchange compares the address with that of the card. It does unless this is false. */
  validate_address?: boolean;
};

export function readDraft(): IdentityDraft | undefined {
  const text = encryptedKVStore.getString(K_STORAGE_KYC_IDENTITY_FORM_DATA);
  if (!text) return undefined;
  const { dob, ...draft } = JSON.parse(text);
  return { ...draft, dob: readBirthDate(dob) };
}

/** Lays the changes over what is there. */
export const saveDraft = (changes: IdentityDraft): void =>
  encryptedKVStore.set(K_STORAGE_KYC_IDENTITY_FORM_DATA, JSON.stringify({ ...readDraft(), ...changes }));

export function readIdentityType(): IdentityType | undefined {
  const type = defaultKVStore.getString(K_STORAGE_KYC_IDENTITY_TYPE_DATA);
  if (!type) return undefined;
  return type.toLowerCase() === 'ktp' ? 'KTP' : 'Passport';
}

/** The number of one paper is none of the other's: whoever changes their mind begins the form anew. */
export function saveIdentityType(type: IdentityType): void {
  if (readIdentityType() !== type) {
    encryptedKVStore.delete(K_STORAGE_KYC_IDENTITY_FORM_DATA);
    defaultKVStore.delete(K_STORAGE_KYC_IDENTITY_FORM_LAST_PAGE);
  }
  defaultKVStore.set(K_STORAGE_KYC_IDENTITY_TYPE_DATA, type);
}

const photoKeys = {
  KTP: K_STORAGE_KYC_IDENTITY_PHOTO_KTP_IMAGE_DATA,
  Passport: K_STORAGE_KYC_IDENTITY_PHOTO_PASSPORT_IMAGE_DATA,
};

/** Whether one was taken. The system may have deleted its file since. */
export const hasPhoto = (type: IdentityType): boolean => defaultKVStore.contains(photoKeys[type]);

export function readPhoto(type: IdentityType): Picture | undefined {
  const text = defaultKVStore.getString(photoKeys[type]);
  return text ? findPicture(JSON.parse(text)) : undefined;
}

export const savePhoto = (type: IdentityType, photo: Picture): void =>
  defaultKVStore.set(photoKeys[type], JSON.stringify(keepPicture(photo)));

/** The exchange has the photo of the identity card. */
export const markCardAsSent = (): void => defaultKVStore.set(K_STORAGE_KYC_IDENTITY_HAS_UPLOAD_KTP, 'true');
export const isCardSent = (): boolean => defaultKVStore.contains(K_STORAGE_KYC_IDENTITY_HAS_UPLOAD_KTP);

/** For whoever goes back to before the first step. */
export function forgetPapers(): void {
  defaultKVStore.delete(K_STORAGE_KYC_IDENTITY_HAS_UPLOAD_KTP);
  for (const key of Object.values(photoKeys)) defaultKVStore.delete(key);
  encryptedKVStore.delete(K_STORAGE_KYC_IDENTITY_FORM_DATA);
  deletePictures();
}
