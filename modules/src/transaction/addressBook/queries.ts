/*
 * Hooks that read the customer's web3 wallet addresses and delete contacts from the address book.
 * The read runs only for a logged-in customer and when the caller enables it. The experiment flag
 * is a hook of its own that the query doesn't consult, so a caller that wants both has to combine
 * them. A delete brings along a second way to learn its outcome: listing the contacts of that name
 * again.
 */
import { getContacts, useMutateContacts } from 'modules/transaction/send/recipient/public';
import { useAuth } from 'packages/auth/useAuth';
import { useQueryExperiment } from 'packages/experiments';
import { type FetchConfig, lookUpIfLost, request, useFetch, useQuery } from 'packages/network';
import { type Formed, maybe, text } from 'packages/network/form';

const web3Address = { address: text, image_url: maybe(text), name: text };
export type AddressBookWeb3Address = Formed<typeof web3Address>;

const K_FLAG_WEB3_WALLET_USER_ADDRESSES_EXPERIMENT = 'web3-user-addresses';
const K_WEB3WALLET_USER_ADDRESSES_QUERY_KEY = 'web3wallet_user_addresses';

const getWeb3Addresses = () => request({ url: '/v3/contact/web3-wallet', answer: { data: maybe([web3Address]) } });

/** The exchange deletes by name: each stands in the book once. */
const deleteContact = (contact_name: string): FetchConfig => ({
  method: 'DELETE',
  url: '/v3/contact',
  data: { payload: { contact_name } },
  isLookedUp: true,
});

/**
 * While the flag has not loaded, its value is undefined and this gives false, so the feature
 * starts hidden. The zero times keep no old answer: it is stale at once and dropped when nobody
 * uses it.
 */
export const useIsWeb3WalletUserAddressesEnabled = (): boolean =>
  useQueryExperiment(K_FLAG_WEB3_WALLET_USER_ADDRESSES_EXPERIMENT, undefined, { gcTime: 0, staleTime: 0 }).data
    ?.value === 'on';

/** Where the customer's own web3 wallet receives. */
export function useQueryWeb3WalletUserAddresses({ enabled = true } = {}) {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getWeb3Addresses);
  return useQuery({
    queryKey: [K_WEB3WALLET_USER_ADDRESSES_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data,
    enabled: isLoggedIn && enabled,
  });
}

export function useMutateDeleteContact() {
  const remove = useFetch(deleteContact);
  const list = useFetch(getContacts);
  return useMutateContacts(
    async (contact_name: string) =>
      lookUpIfLost(
        remove(contact_name).then(() => true),
        async () => {
          const contacts = (await list({ contact_name })).data.data?.contact ?? [];
          // Gives true when the name is gone, also for an empty list. A name still there gives
          // undefined and not false, which leaves the outcome open. Names are compared exactly, so
          // "Budi 2" in the answer doesn't count as "Budi".
          return !contacts.some((contact) => contact.contact_name === contact_name) || undefined;
        },
      ),
    'snackbar.address_deleted',
  );
}
