/*
 * Keeps the typed phone number in the key-value store as JSON, with the calling code in place of
 * the country. Reading turns the code back into a country.
 */
import {
  type CountryCode,
  callingCodeOf,
  countriesIn,
  noPhone,
  type PhoneEntry,
} from 'modules/shared/phone/phoneNumber';
import { K_STORAGE_KYC_PHONE_NUMBER_DATA } from 'packages/auth/user';
import { defaultKVStore } from 'packages/storage';

type Draft = { countryCode?: string; phoneNumber?: string };

/** The first country of a calling code that several share. */
const countryOf = (callingCode: string | undefined): CountryCode =>
  countriesIn('id').find((country) => country.callingCode === callingCode)?.code ?? noPhone.country;

/** What the customer typed the last time. */
export function readPhoneDraft(): PhoneEntry {
  try {
    // With nothing stored, the text is empty and the country the default. Broken JSON, or a stored
    // null, throws here and yields noPhone.
    const { countryCode, phoneNumber = '' }: Draft = JSON.parse(
      defaultKVStore.getString(K_STORAGE_KYC_PHONE_NUMBER_DATA) ?? '{}',
    );
    return { country: countryOf(countryCode), text: phoneNumber };
  } catch {
    return noPhone;
  }
}

export const savePhoneDraft = ({ country, text }: PhoneEntry) =>
  defaultKVStore.set(
    K_STORAGE_KYC_PHONE_NUMBER_DATA,
    JSON.stringify({ countryCode: callingCodeOf(country), phoneNumber: text } satisfies Draft),
  );
