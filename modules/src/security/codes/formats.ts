/** Enough of a phone number to know it by. */
export const maskedPhoneNumberFormat = (phone: string): string => `${phone.slice(0, 3)}*******${phone.slice(-3)}`;

/** A number as its owner dials it: 62 and 81234567890 is 0812-3456-7890. */
export function domesticNumber(phone: string, countryCode: string): string {
  const prefix = countryCode.replace(/\D/g, '');
  const digits = `0${phone.startsWith(prefix) ? phone.slice(prefix.length) : phone}`;
  return (digits.slice(0, 16).match(/.{1,4}/g) ?? []).join('-');
}

/** Apps show a code as "123 456", it is copied that way, and keyboards hold more than digits. */
export const digitsOf = (code: string): string => code.replace(/\D/g, '');
