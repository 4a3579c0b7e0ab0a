import { useMutateContacts } from 'modules/transaction/send/recipient/public';
import { useAuth } from 'packages/auth/useAuth';
import { useQueryExperiment } from 'packages/experiments';
import { type FetchConfig, useFetch, useQuery } from 'packages/network';

export type AddressBookWeb3Address = { address: string; image_url: string; name: string };

const K_FLAG_WEB3_WALLET_USER_ADDRESSES_EXPERIMENT = 'web3-user-addresses';
const K_WEB3WALLET_USER_ADDRESSES_QUERY_KEY = 'web3wallet_user_addresses';

const getWeb3Addresses = (): FetchConfig<{ data?: AddressBookWeb3Address[] | null }> => ({
  url: '/v3/contact/web3-wallet',
});

/** The exchange deletes by name: each stands in the book once. */
const deleteContact = (contact_name: string): FetchConfig => ({
  method: 'DELETE',
  url: '/v3/contact',
  data: { payload: { contact_name } },
});

export const useIsWeb3WalletUserAddressesEnabled = (): boolean =>
  useQueryExperiment(K_FLAG_WEB3_WALLET_USER_ADDRESSES_EXPERIMENT, undefined, { gcTime: 0, staleTime: 0 }).data
    ?.value === 'on';

/** Where the customer's own web3 wallet receives. */
export function useQueryWeb3WalletUserAddresses({ enabled = true } = {}) {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getWeb3Addresses);
  return useQuery({
    queryKey: [K_WEB3WALLET_USER_ADDRESSES_QUERY_KEY],
    queryFn: async () => {
      const { data } = (await fetch()).data;
      if (data && !Array.isArray(data)) throw new Error('No list of web3 addresses');
      return data ?? [];
    },
    enabled: isLoggedIn && enabled,
  });
}

export const useMutateDeleteContact = () => useMutateContacts(useFetch(deleteContact), 'snackbar.address_deleted');
