/*
 * Holds the shape of the change-number form, its starting values and the schema that decides when
 * it is valid. Values and schema must be built from the same KnownData: a known name or email is
 * put into the values, while a known phone number stays out of them and loosens the schema
 * instead.
 */
import { fullNumber, noPhone, type PhoneEntry } from 'modules/shared/phone/phoneNumber';
import { CHANGE_NUMBER_REQUEST_REASON_MAXIMUM_CHARACTER } from 'packages/auth/user';
import { EMAIL_REGEX } from 'packages/config/constants';
import i18n from 'packages/i18n';
import { mixed, type ObjectSchema, object, string } from 'yup';

export type ChangeNumberForm = {
  currentPhoneNumber: PhoneEntry;
  newPhoneNumber: PhoneEntry;
  userName: string;
  userEmail: string;
  changeReason: string;
};

/** What the exchange knows already, and the form does not ask for. */
export type KnownData = { currentPhoneNumber?: string; userName: string; userEmail: string };

export const startValues = ({ userName, userEmail }: KnownData): ChangeNumberForm => ({
  currentPhoneNumber: noPhone,
  newPhoneNumber: noPhone,
  userName,
  userEmail,
  changeReason: '',
});

export function createSchema({ currentPhoneNumber }: KnownData): ObjectSchema<ChangeNumberForm> {
  // Translated when the schema is created, so the messages keep the language of that moment.
  const required = i18n.t('form.error.required');
  // An entry is an object, so required alone would let one with empty text pass. The first test
  // catches that, the second whatever fullNumber cannot turn into a number.
  const phone = mixed<PhoneEntry>()
    .required()
    .test('filled', required, ({ text }) => text !== '')
    .test('valid', i18n.t('kyc.verification.desc.phone_valid'), (entry) => fullNumber(entry) !== undefined);
  // With a known number its entry stays at noPhone; the full check would keep the form invalid
  // with no field to correct.
  return object({
    currentPhoneNumber: currentPhoneNumber ? mixed<PhoneEntry>().required() : phone,
    newPhoneNumber: phone,
    userName: string().required(required),
    userEmail: string().required(required).matches(EMAIL_REGEX, i18n.t('form.error.wrong_email')),
    changeReason: string().required(required).max(CHANGE_NUMBER_REQUEST_REASON_MAXIMUM_CHARACTER),
  });
}
