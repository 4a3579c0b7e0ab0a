/*
 * Builds the yup schemas that check what a customer enters about themselves. Small makers trim a
 * text, demand it and may add a test; the address rules and both schemas are put together from
 * them. The identity schema depends on the kind of paper and on whether it is verified, while the
 * one for additional details is fixed. The messages are keys such as form.error.required, which
 * whoever shows them has to translate.
 */
import { mixed, type ObjectSchema, object, string } from 'yup';
import { type BirthDate, toDate } from '../../birthDate';
import type { KYCOption } from '../../options/types';
import { type IdentityType, isIndonesia } from '../draft/draft';

export const REQUIRED = 'form.error.required';
/**
 * Anchored at both ends, so fifteen digits fail, and so do sixteen with a space between them.
 * Spaces around the number are trimmed off beforehand.
 */
const CARD_DIGITS = /^\d{16}$/;

export const requiredText = () => string().trim().required(REQUIRED);
export const birthDay = () => requiredText().test('past', 'kyc.form.dob.error', (day) => toDate(day) < new Date());
/**
 * The field named here must sit beside this one in the same object. While it holds Indonesia a
 * region is demanded; for another country the plain optional rule stays.
 */
export const regionIn = (countryField: string) =>
  string().when(countryField, ([country], rule) => (isIndonesia(country) ? requiredText() : rule));

export const addressRules = {
  country: requiredText(),
  province: regionIn('country'),
  city: regionIn('country'),
  district: regionIn('country'),
  address: requiredText(),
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
    id_number:
      type === 'KTP' && !isVerified ? requiredText().matches(CARD_DIGITS, 'kyc.form.nik.error') : requiredText(),
    fullname: requiredText(),
    pob: type === 'KTP' ? requiredText() : string(),
    dob: birthDay(),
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

/**
 * A marital status that is still a text fails the type guard, as does an option without id or
 * name, and both get the same message as an empty field.
 */
export const additionalInfoRules: ObjectSchema<AdditionalInfo> = object({
  mother_maiden_name: requiredText(),
  // As a text it is what a card says, until the list tells which option that is.
  marital_status: mixed<KYCOption>((value): value is KYCOption => Boolean(value?.id && value.name))
    .typeError(REQUIRED)
    .required(REQUIRED),
  current_occupation: requiredText(),
  source_of_fund: requiredText(),
  average_annual_income: requiredText(),
  usage_purpose: requiredText(),
});
