/*
 * Asks the exchange for the customer's bank channels, the recent ways to pay and the e-wallets on
 * offer. Each request names the form its answer must have, and the exported types are derived from
 * the same forms, so a field is changed in one place for both. None of the three shows a snackbar
 * on failure, so whoever uses them has to show the error.
 */
import { request } from 'packages/network';
import { type Formed, flag, maybe, number, or, text } from 'packages/network/form';

const depositBank = {
  id: text,
  /** In upper case. */
  bank_id: text,
  name: text,
  logo: or(text, ''),
  /** The bank's number in the ATM Bersama network. */
  atm_bersama: maybe(text),
  deposit_instruction_url: maybe(text),
};
export type DepositBank = Formed<typeof depositBank>;

/** A way to pay rupiah in that a bank has opened for the customer. Amounts are whole rupiah. */
const depositChannel = {
  bank_id: text,
  bank: depositBank,
  type: text,
  is_interbank: flag,
  is_waiting_for_payment: flag,
  minimum_amount: maybe(number),
  maximum_amount: maybe(number),
  account_number: text,
  account_name: text,
};
export type DepositChannel = Formed<typeof depositChannel>;

/**
 * Banks, e-wallets and interbank transfers stand in one list here, told apart by their type.
 */
const recentDepositMethod = {
  /** In lower case. */
  channel: text,
  channel_name: text,
  logo_url: or(text, ''),
  minimum_amount: maybe(number),
  maximum_amount: maybe(number),
  type: text,
};
export type RecentDepositMethod = Formed<typeof recentDepositMethod>;

/**
 * Both limits are required here, while the forms above wrap theirs in maybe.
 */
const eWalletConfig = { channel: text, logo_url: or(text, ''), minimum_amount: number, maximum_amount: number };
export type EWalletConfig = Formed<typeof eWalletConfig>;

export const getTopupBanks = () =>
  request({
    url: '/v3/fund/deposit',
    showSnackbarOnError: false,
    answer: { data: { user_deposit_channels: maybe([depositChannel]) } },
  });

export const getRecentDepositMethods = () =>
  request({
    url: '/v3/fund/deposit/recent',
    showSnackbarOnError: false,
    answer: { data: { deposit_methods: maybe([recentDepositMethod]) } },
  });

export const getTopupEWallets = () =>
  request({
    url: '/v3/ewallets/deposit',
    showSnackbarOnError: false,
    answer: { data: { ewallet_configs: maybe([eWalletConfig]) } },
  });
