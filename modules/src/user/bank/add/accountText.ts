/** Banks know a name without quotes and with single blanks. */
export const tidyName = (name: string) =>
  name
    .replace(/['"]/g, '')
    .replace(/\s{2,}/g, ' ')
    .trim();

/** Whoever types a phone number may mean an e-wallet. */
export const isPhoneNumber = (accountNumber: string) => /(62|0)8\d{8,}/.test(accountNumber);
