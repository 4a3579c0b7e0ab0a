import type { Account } from './exchange.ts';

/** What a log-in tells of its customer; the full record follows on request. */
export const loginRecord = ({ id, email, email_verified, phone_number, preference_language }: Account) => ({
  user_id: id,
  email,
  email_verified,
  phone_number,
  preference_language,
  need_otp: false,
});

/** The customer's own record. */
export const userRecord = (account: Account) => ({
  id: account.id,
  email: account.email,
  email_verified: account.email_verified,
  phone_number: account.phone_number,
  kyc_data: account.kyc.data,
  setting: {
    authenticator: { enabled: account.authenticator.enabled },
    mfa: { enabled: account.mfa },
    language: { value: account.preference_language },
    otp: { channel: account.channel },
  },
  devices: account.devices,
});
