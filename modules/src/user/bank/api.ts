import type { FetchConfig } from 'packages/network';
import type { Bank } from './routes';

export const K_BANK_VERIFICATION_STATUS_APPROVED = 'approved';
export const K_BANK_VERIFICATION_STATUS_PENDING = 'pending';
export const K_BANK_VERIFICATION_STATUS_REJECTED = 'rejected';
export const K_WITHDRAW_TYPE_BANK = 'bank';
export const K_WITHDRAW_TYPE_EWALLET = 'e-wallet';

/** An account of the customer's at a bank or an e-wallet, which rupiah can be withdrawn to. */
export type UserBank = {
  id: string;
  /** As the lists of banks and e-wallets have it. */
  bank_id: string;
  /** The phone number for an e-wallet. */
  account_number: string;
  fullname: string;
  verification_status: 'approved' | 'pending' | 'rejected';
  verification_status_comment?: string;
};

/** As lists hand it on. */
export type Payout = UserBank & { type: typeof K_WITHDRAW_TYPE_BANK | typeof K_WITHDRAW_TYPE_EWALLET; logo?: string };

/** An e-wallet that takes withdrawals. */
export type WithdrawEWallet = Bank;

type V3<Data> = FetchConfig<{ data: Data }>;

export const getUserBanks = (): V3<{ bank?: UserBank[] }> => ({ url: '/v3/banks', showSnackbarOnError: false });
export const getUserEWallets = (): V3<{ ewallet?: UserBank[] }> => ({
  url: '/v3/wd/ewallets',
  showSnackbarOnError: false,
});
export const getBanks = (): V3<{ bank?: Bank[] }> => ({ url: '/v3/banks/list', params: { limit: 10_000, page: 1 } });
export const getEWallets = (): V3<{ ewallet?: WithdrawEWallet[] }> => ({ url: '/v3/wd/ewallets/list' });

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
