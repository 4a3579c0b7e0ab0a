/*
 * Builds the requests that submit an identity, without sending them. A KTP goes to the v3 endpoint
 * with its liveness result, a passport to the v1 endpoint in a flatter form with other field
 * names. The two also differ in what they put for an open field: empty text in the first, a single
 * space in the second. The error codes here are what the submission code compares answers with.
 */
import type { FetchConfig } from 'packages/network';
import { type BirthDate, noonOf } from '../../birthDate';
import type { IdentityDraft, IdentityType } from '../draft/draft';
import type { Liveness } from '../photos/api';

export const APIErrorCode = {
  KYC: {
    /** As `error.code`: another account has this identity number. */
    DuplicateID: 'err_duplicate_id_number',
    /** As the status of the answer: no more tries for today. */
    LivenessTestLimitReached: 429,
  },
} as const;

/**
 * Fields that are copied under their own name, with null or undefined turned into empty text. A
 * new draft field is not sent with a card until it is listed here; the name, number, birth date
 * and marital status are handled apart in paperData.
 */
const FIELDS = [
  'address',
  'average_annual_income',
  'city',
  'country',
  'current_address',
  'current_city',
  'current_country',
  'current_district',
  'current_occupation',
  'current_province',
  'current_rt_rw',
  'current_village',
  'current_zip',
  'district',
  'gender',
  'mother_maiden_name',
  'npwp',
  'occupation',
  'pob',
  'province',
  'religion',
  'rt_rw',
  'source_of_fund',
  'usage_purpose',
  'village',
  'zip',
] as const;

/** The data as the exchange takes them, with an empty text for each that is open. */
export const paperData = (
  { dob, fullname, id_number, marital_status, ...draft }: IdentityDraft,
  paper: IdentityType = 'KTP',
) => ({
  ...Object.fromEntries(FIELDS.map((field) => [field, draft[field] ?? ''])),
  dob,
  full_name: fullname,
  id_number,
  id_type: paper.toLowerCase(),
  marital_status: (typeof marital_status === 'object' ? marital_status.id : marital_status) ?? '',
});

/**
 * Uses the default paper, so id_type is "ktp". The address check is on unless the draft says false
 * outright, because ?? replaces only null and undefined.
 */
export const submitCard = (draft: IdentityDraft, liveness: Liveness): FetchConfig => ({
  method: 'POST',
  url: '/v3/user/kyc',
  data: {
    payload: {
      kyc_data: paperData(draft),
      liveness_result: liveness,
      validate_address: draft.validate_address ?? true,
    },
  },
  isLookedUp: true,
});

/** What is open is a blank here. */
export const OPEN = ' ';

/**
 * All fields may be missing, but not all get a blank: fullName, identityType and the birth date
 * are passed on as undefined.
 */
type FirstVersionData = {
  address?: string;
  city?: string;
  country?: string;
  dateOfBirth?: BirthDate;
  fullName?: string;
  identityNumber?: string;
  identityType?: string;
  occupation?: string;
  postalCode?: string;
};

/** The older form of the request, which passports still take. */
export function submitFirstVersion(data: FirstVersionData): FetchConfig {
  // One moment feeds both date fields, as milliseconds in dob and as UTC text in dob_str, so they
  // can't disagree. Without a birth date both are undefined.
  const noon = data.dateOfBirth ? noonOf(data.dateOfBirth) : undefined;
  const kyc_data = {
    address: data.address ?? OPEN,
    city: data.city ?? OPEN,
    country: data.country ?? OPEN,
    occupation: data.occupation ?? OPEN,
    id_number: data.identityNumber ?? OPEN,
    zip: data.postalCode ?? OPEN,
    fullname: data.fullName,
    id_type: data.identityType,
    dob: noon?.getTime(),
    dob_str: noon?.toISOString(),
  };
  return { method: 'POST', url: '/v1/kyc', data: { payload: { kyc_data } }, isLookedUp: true };
}

/**
 * Translates the draft's names into those of the older form. The type is a fixed lower-case
 * "passport", not the value 'Passport' that the app keeps.
 */
export const submitPassport = (draft: IdentityDraft): FetchConfig =>
  submitFirstVersion({
    address: draft.address,
    city: draft.city,
    country: draft.country,
    dateOfBirth: draft.dob,
    fullName: draft.fullname,
    identityNumber: draft.id_number,
    identityType: 'passport',
    occupation: draft.occupation,
    postalCode: draft.zip,
  });
