import { type FetchConfig, request } from 'packages/network';
import { type Formed, maybe, text, word } from 'packages/network/form';

export const K_BANK_VERIFICATION_STATUS_APPROVED = 'approved';
export const K_BANK_VERIFICATION_STATUS_PENDING = 'pending';
export const K_BANK_VERIFICATION_STATUS_REJECTED = 'rejected';
export const K_WITHDRAW_TYPE_BANK = 'bank';
export const K_WITHDRAW_TYPE_EWALLET = 'e-wallet';

/** An account of the customer's at a bank or an e-wallet, which rupiah can be withdrawn to. */
const userBank = {
  id: text,
  /** As the lists of banks and e-wallets have it. */
  bank_id: text,
  /** The phone number for an e-wallet. */
  account_number: text,
  fullname: text,
  verification_status: word<'approved' | 'pending' | 'rejected'>(),
  verification_status_comment: maybe(text),
};
export type UserBank = Formed<typeof userBank>;

/** As lists hand it on. */
export type Payout = UserBank & { type: typeof K_WITHDRAW_TYPE_BANK | typeof K_WITHDRAW_TYPE_EWALLET; logo?: string };

/** A bank or an e-wallet of the exchange's lists. */
const bank = {
  id: text,
  bank_id: text,
  name: text,
  logo: maybe(text),
  /** How to pay rupiah in from there. */
  deposit_instruction_url: maybe(text),
};
export type Bank = Formed<typeof bank>;

export const getUserBanks = () =>
  request({ url: '/v3/banks', showSnackbarOnError: false, answer: { data: { bank: maybe([userBank]) } } });
export const getUserEWallets = () =>
  request({
    url: '/v3/wd/ewallets',
    showSnackbarOnError: false,
    answer: { data: { ewallet: maybe([userBank]) } },
  });
export const getBanks = () =>
  request({ url: '/v3/banks/list', params: { limit: 10_000, page: 1 }, answer: { data: { bank: maybe([bank]) } } });
export const getEWallets = () => request({ url: '/v3/wd/ewallets/list', answer: { data: { ewallet: maybe([bank]) } } });

export type NewUserBank = { accountNumber: string; bankId: string; fullname: string };

export const createUserBank = ({ accountNumber, bankId, fullname }: NewUserBank): FetchConfig => ({
  method: 'POST',
  url: '/v3/banks',
  data: { payload: { account_number: accountNumber, bank_id: bankId, fullname } },
});
export const deleteUserBank = ({ accountNumber, bankId }: Omit<NewUserBank, 'fullname'>): FetchConfig => ({
  method: 'DELETE',
  url: '/v3/banks',
  data: { payload: { account_number: accountNumber, bank_id: bankId } },
});
