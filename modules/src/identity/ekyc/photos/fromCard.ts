import { readBirthDate } from '../../birthDate';
import { findOption } from '../../options/findOption';
import type { KYCOption } from '../../options/types';
import { type IdentityDraft, K_DEFAULT_COUNTRY } from '../draft/draft';
import { sanitizeInput } from '../form/sanitizeInput';
import type { CardText } from './api';

/**
 * The form as the card fills it. What the card doesn't say is open again, and so is where the customer lives now, which
 * no card tells.
 */
export const fromCard = (
  { nik, full_name, dob, marital_status, country, ...text }: CardText,
  maritalStatuses: KYCOption[] | undefined,
): IdentityDraft => ({
  pob: undefined,
  gender: undefined,
  religion: undefined,
  occupation: undefined,
  npwp: undefined,
  address: undefined,
  rt_rw: undefined,
  village: undefined,
  district: undefined,
  city: undefined,
  province: undefined,
  zip: undefined,
  ...text,
  id_number: sanitizeInput(nik, true),
  fullname: full_name,
  dob: readBirthDate(dob),
  // Until the list is there the text stays, for the form to find.
  marital_status: maritalStatuses ? findOption(maritalStatuses, marital_status) : marital_status,
  country: country || K_DEFAULT_COUNTRY,
  current_country: K_DEFAULT_COUNTRY,
  current_province: undefined,
  current_city: undefined,
  current_district: undefined,
});
