import type { KYCData, UserDetail } from 'packages/auth';
import { flag, mapOf, maybe, or, type Reader, readerOf, text } from './form';

const readTexts = readerOf(mapOf(text));
const readRules = readerOf({
  additional_rule: maybe({
    renewal_rule: maybe({ scopes: maybe([text]), block_permissions: maybe([text]) }),
  }),
});

/** Identity data are texts by many names, and the rules by which they are renewed. */
export const kycData: Reader<KYCData> = (value) => {
  const rules = readRules(value);
  return rules && { ...readTexts(value), ...rules };
};

const enabled = maybe({ enabled: flag });

/** The signed-in customer's whole record. */
export const userDetail = {
  id: text,
  email: text,
  email_verified: flag,
  phone_number: maybe(text),
  kyc_data: maybe(kycData),
  /** Only accounts of the newer kind have settings. */
  setting: maybe({
    authenticator: enabled,
    mfa: enabled,
    language: maybe({ value: maybe(text) }),
    otp: maybe({ channel: maybe(text) }),
  }),
  devices: maybe([{ device_id: text, device_name: maybe(text), last_login: maybe(text) }]),
  segment: maybe(text),
};

const readNewcomer = readerOf({
  ...userDetail,
  id: maybe(text),
  user_id: maybe(text),
  email: or(text, ''),
  preference_language: maybe(text),
});

/** The same as a log-in tells it: a few members, and the full record follows. */
export const newcomer: Reader<UserDetail> = (value) => {
  const known = readNewcomer(value);
  const id = known?.id ?? known?.user_id ?? '';
  return known && { ...known, id, user_id: id };
};
