import { useAuth } from 'packages/auth';
import { RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { type DepositChannel, getRecentDepositMethods, getTopupBanks, getTopupEWallets } from './api';
import { K_DEFAULT_FALLBACK_BANK_ID } from './channels';

export const K_TOP_UP_RECENT_DEPOSIT_BANK_QUERY_KEY = 'topup_recent_deposit_bank';

/** The customer's own bank channels. */
export function useQueryTopupBanks<Selected = DepositChannel[]>(select?: (channels: DepositChannel[]) => Selected) {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getTopupBanks);
  return useQuery({
    queryKey: [RetailQueryKeys.TOP_UP_BANKS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.user_deposit_channels,
    enabled: isLoggedIn,
    select,
  });
}

/** The channel that takes transfers from every other bank; null where there is none. */
export const useQueryTopupInterbankBank = () => useQueryTopupBanks(interbankOf);

export const interbankOf = (channels: DepositChannel[]): DepositChannel | null =>
  channels.find(({ is_interbank }) => is_interbank) ??
  channels.find(({ bank_id }) => bank_id === K_DEFAULT_FALLBACK_BANK_ID) ??
  null;

/** How the customer paid lately, or what suits most. */
export function useQueryRecentDepositBank() {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getRecentDepositMethods);
  return useQuery({
    queryKey: [K_TOP_UP_RECENT_DEPOSIT_BANK_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.deposit_methods,
    enabled: isLoggedIn,
  });
}

/** Guests may see them too. */
export function useQueryTopupEWallets() {
  const fetch = useFetch(getTopupEWallets);
  return useQuery({
    queryKey: [RetailQueryKeys.TOP_UP_DEPOSIT_E_WALLET_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.ewallet_configs,
  });
}
