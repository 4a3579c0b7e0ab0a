import {
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/max';
import { canDrawFlags } from 'packages/platform/emoji';
import en from './countries/en.json';
import id from './countries/id.json';

export type { CountryCode };

/** What a customer has typed for the country that they have chosen. */
export type PhoneEntry = { country: CountryCode; text: string };

export const noPhone: PhoneEntry = { country: 'ID', text: '' };

/** Digits only, without the "0" that stands for the own country. */
export const sanitizePhoneNumber = (text: string) => text.replace(/^0/, '').replace(/\D/g, '');

/** With the code of its country, as phones fill it in. */
const isWhole = (text: string) => text.trim().startsWith('+');

/**
 * A code that is written out holds over the country that is chosen: without it "+82 10..." would be the number of a
 * stranger in Indonesia.
 */
const parse = ({ country, text }: PhoneEntry) => {
  const number = isWhole(text)
    ? parsePhoneNumberFromString(text)
    : parsePhoneNumberFromString(sanitizePhoneNumber(text), country);
  return number?.isValid() ? number : undefined;
};

/** The whole number as digits with the country's code; nothing while it is none of that country. */
export const fullNumber = (entry: PhoneEntry): string | undefined => parse(entry)?.number.slice(1);

/** As the number stands behind the country's code: whoever types that code again finds it only once. */
export function tidy({ country, text }: PhoneEntry): PhoneEntry {
  const number = parse({ country, text });
  if (number) return { country: (isWhole(text) && number.country) || country, text: number.nationalNumber };
  return { country, text: (isWhole(text) ? '+' : '') + sanitizePhoneNumber(text) };
}

/** In groups that are easy to check: "812-3456-7890". */
export const grouped = (text: string): string =>
  isWhole(text)
    ? text
    : (/^(\d{1,3})(\d{1,4})?(\d{1,4})?(\d+)?/.exec(sanitizePhoneNumber(text)) ?? []).slice(1).filter(Boolean).join('-');

/** The number that the exchange knows, taken apart; nothing when it is none. */
export function entryOf(number: string): PhoneEntry | undefined {
  const parsed = parsePhoneNumberFromString(`+${number.replace(/\D/g, '')}`);
  return parsed?.country && { country: parsed.country, text: parsed.nationalNumber };
}

/** The number that the exchange knows, as it is dialled from anywhere: "+62 812 3456 7890". */
export function internationally(number = ''): string {
  const digits = number.replace(/\D/g, '');
  return digits && (parsePhoneNumberFromString(`+${digits}`)?.formatInternational() ?? `+${digits}`);
}

export type Country = { code: CountryCode; callingCode: string; name: string };

export const callingCodeOf = (country: CountryCode): string => getCountryCallingCode(country);

/** Every country by the name that customers know, in their alphabet's order behind the one where most of them live. */
export function countriesIn(language: string): Country[] {
  const names: Partial<Record<CountryCode, string>> = language === 'en' ? en : id;
  return getCountries()
    .map((code) => ({ code, callingCode: callingCodeOf(code), name: names[code] ?? code }))
    .sort(
      (one, other) => Number(other.code === 'ID') - Number(one.code === 'ID') || one.name.localeCompare(other.name),
    );
}

/** Each letter as its regional indicator symbol: together they draw the flag. */
export const getFlagEmoji = (code: string) =>
  String.fromCodePoint(...[...code.toUpperCase()].map((letter) => 127397 + letter.charCodeAt(0)));

/** What stands for a country before its calling code. */
export const countryMark = (code: CountryCode) => (canDrawFlags() ? getFlagEmoji(code) : code);
