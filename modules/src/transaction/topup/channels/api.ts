import type { FetchConfig } from 'packages/network';

export type DepositBank = {
  id: string;
  /** In upper case. */
  bank_id: string;
  name: string;
  logo: string;
  /** The bank's number in the ATM Bersama network. */
  atm_bersama: string;
  deposit_instruction_url: string;
};

/** A way to pay rupiah in that a bank has opened for the customer. Amounts are whole rupiah. */
export type DepositChannel = {
  bank_id: string;
  bank: DepositBank;
  type: string;
  is_interbank: boolean;
  is_waiting_for_payment: boolean;
  minimum_amount?: number;
  maximum_amount?: number;
  account_number: string;
  account_name: string;
};

export type RecentDepositMethod = {
  /** In lower case. */
  channel: string;
  channel_name: string;
  logo_url: string;
  minimum_amount?: number;
  maximum_amount?: number;
  type: string;
};

export type EWalletConfig = { channel: string; logo_url: string; minimum_amount: number; maximum_amount: number };

export const getTopupBanks = (): FetchConfig<{ data: { user_deposit_channels?: DepositChannel[] } }> => ({
  url: '/v3/fund/deposit',
  showSnackbarOnError: false,
});

export const getRecentDepositMethods = (): FetchConfig<{ data: { deposit_methods?: RecentDepositMethod[] } }> => ({
  url: '/v3/fund/deposit/recent',
  showSnackbarOnError: false,
});

export const getTopupEWallets = (): FetchConfig<{ data: { ewallet_configs?: EWalletConfig[] } }> => ({
  url: '/v3/ewallets/deposit',
  showSnackbarOnError: false,
});
