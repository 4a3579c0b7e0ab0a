import { mixed, type ObjectSchema, object, string } from 'yup';
import { type BirthDate, toDate } from '../../birthDate';
import type { KYCOption } from '../../options/types';
import { type IdentityType, K_DEFAULT_COUNTRY } from '../draft/draft';

const REQUIRED = 'form.error.required';
const CARD_DIGITS = /^\d{16}$/;

const text = () => string().trim().required(REQUIRED);
/** Only Indonesia's regions are known. */
const isIndonesia = (country?: string) => country?.toUpperCase() === K_DEFAULT_COUNTRY;
const region = () => string().when('country', ([country], schema) => (isIndonesia(country) ? text() : schema));

export const addressRules = {
  country: text(),
  province: region(),
  city: region(),
  district: region(),
  address: text(),
};

export type IdentityValues = {
  id_number: string;
  fullname: string;
  pob?: string;
  dob: BirthDate;
} & AddressValues;

export type AddressValues = { country: string; province?: string; city?: string; district?: string; address: string };

/** What the exchange has verified stands as it is: the customer couldn't correct it. */
export const identityRules = (type: IdentityType, isVerified = false): ObjectSchema<IdentityValues> =>
  object({
    id_number: type === 'KTP' && !isVerified ? text().matches(CARD_DIGITS, 'kyc.form.nik.error') : text(),
    fullname: text(),
    pob: type === 'KTP' ? text() : string(),
    dob: text().test('past', 'kyc.form.dob.error', (day) => toDate(day) < new Date()),
    ...addressRules,
  });

export type AdditionalInfo = {
  mother_maiden_name: string;
  marital_status: KYCOption;
  current_occupation: string;
  source_of_fund: string;
  average_annual_income: string;
  usage_purpose: string;
};

export const additionalInfoRules: ObjectSchema<AdditionalInfo> = object({
  mother_maiden_name: text(),
  // As a text it is what a card says, until the list tells which option that is.
  marital_status: mixed<KYCOption>((value): value is KYCOption => Boolean(value?.id && value.name))
    .typeError(REQUIRED)
    .required(REQUIRED),
  current_occupation: text(),
  source_of_fund: text(),
  average_annual_income: text(),
  usage_purpose: text(),
});
