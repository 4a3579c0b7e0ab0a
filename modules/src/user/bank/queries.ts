/*
 * Reads the customer's accounts and the exchange's lists of banks and e-wallets through the query
 * cache, and sends changes to the accounts. The account queries run only while someone is signed
 * in and count as stale at once; the two lists need no sign-in. Joining the accounts tags each one
 * with its type, and that tag later decides which list its provider is looked up in. Creating and
 * deleting share one hook, which invalidates both account queries afterwards so that lists in use
 * load again.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAuth } from 'packages/auth';
import { combineQueries, type FetchConfig, useFetch, useQuery } from 'packages/network';
import {
  createUserBank,
  deleteUserBank,
  getBanks,
  getEWallets,
  getUserBanks,
  getUserEWallets,
  K_WITHDRAW_TYPE_BANK,
  K_WITHDRAW_TYPE_EWALLET,
  type Payout,
  type UserBank,
} from './api';

const USER_BANKS_QUERY_KEY = 'user_banks';
const USER_BANK_EWALLETS_QUERY_KEY = 'user_bank_ewallets';
const BANKS_QUERY_KEY = 'banks_list';
const BANKS_EWALLETS_QUERY_KEY = 'wd_ewallets_list';

/** The customer's accounts at banks. */
export function useQueryUserBanks({ enabled = true } = {}) {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getUserBanks);
  return useQuery({
    queryKey: [USER_BANKS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.bank,
    enabled: isLoggedIn && enabled,
    staleTime: 0,
  });
}

/** The customer's accounts at e-wallets. */
export function useQueryUserEWallets({ enabled = true } = {}) {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getUserEWallets);
  return useQuery({
    queryKey: [USER_BANK_EWALLETS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.ewallet,
    enabled: isLoggedIn && enabled,
    staleTime: 0,
  });
}

export function useQueryBanks({ enabled = true } = {}) {
  const fetch = useFetch(getBanks);
  return useQuery({
    queryKey: [BANKS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.bank,
    enabled,
  });
}

export function useQueryEWallets() {
  const fetch = useFetch(getEWallets);
  return useQuery({
    queryKey: [BANKS_EWALLETS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.ewallet,
  });
}

/** All accounts, those at banks first. */
export const useQueryPayouts = () =>
  combineQueries([useQueryUserBanks(), useQueryUserEWallets()], (banks, eWallets): Payout[] => [
    ...banks.map((one) => ({ ...one, type: K_WITHDRAW_TYPE_BANK }) as const),
    ...eWallets.map((one) => ({ ...one, type: K_WITHDRAW_TYPE_EWALLET }) as const),
  ]);

/** The bank or e-wallet that an account is at; nothing while that isn't known. */
export function useProvider({ type, bank_id }: Pick<Payout, 'type' | 'bank_id'>) {
  // Both lists are queried whatever the type, because hooks must run in the same order on each
  // render. Only the list of the account's own type is searched.
  const banks = useQueryBanks().data;
  const eWallets = useQueryEWallets().data;
  return (type === K_WITHDRAW_TYPE_BANK ? banks : eWallets)?.find((one) => one.bank_id === bank_id);
}

/**
 * Pending accounts stay in, along with approved ones.
 */
export const filterNotRejectedBanks = (accounts: UserBank[]) =>
  accounts.filter(({ verification_status }) => verification_status !== 'rejected');

function useMutateAccounts<Input>(request: (input: Input) => FetchConfig) {
  const client = useQueryClient();
  return useMutation({
    mutationFn: useFetch(request),
    // Whatever came of it: an answer may have been lost.
    onSettled: () => {
      // Both keys, because the same requests serve banks and e-wallets, and their input doesn't
      // say which of the two it was. Nothing is returned, so the mutation settles without waiting
      // for the reload.
      for (const key of [USER_BANKS_QUERY_KEY, USER_BANK_EWALLETS_QUERY_KEY]) {
        void client.invalidateQueries({ queryKey: [key] });
      }
    },
  });
}

export const useMutateCreateUserBank = () => useMutateAccounts(createUserBank);
export const useMutateDeleteUserBank = () => useMutateAccounts(deleteUserBank);
