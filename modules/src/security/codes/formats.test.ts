/*
 * Checks the masking of phone numbers, short and empty ones included.
 */
import { maskedPhoneNumberFormat } from './formats';

// In "12345" the first and last three digits overlap, so the 3 appears twice.
test.each([
  ['6281234567890', '628*******890'],
  ['12345', '123*******345'],
  ['', '*******'],
])('the phone number "%s" is masked', (phone, masked) => {
  expect(maskedPhoneNumberFormat(phone)).toBe(masked);
});
