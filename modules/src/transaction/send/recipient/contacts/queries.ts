/*
 * Reads and changes the customer's saved contacts through React Query. The reads are cached by
 * their filter, and both mutations go through one shared hook that marks those caches as stale, so
 * cards and lists on screen follow a change. Creating and updating also deal with a lost answer:
 * they look at what the exchange has saved before the change counts as failed.
 */
import { keepPreviousData, useMutation, useQueryClient } from '@tanstack/react-query';
import { useAuth } from 'packages/auth/useAuth';
import { useTranslation } from 'packages/i18n';
import { isAnswerLost, lookUpIfLost, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { mayBeKey } from 'packages/utils/mayBeKey';
import {
  type AddressBookContact,
  type BlockchainContact,
  type ContactChanges,
  type ContactFilter,
  type ContactListFilter,
  createContact,
  getContact,
  getContacts,
  type NewContact,
  updateContact,
} from './api';

const { ADDRESS_BOOK_CONTACT_QUERY_KEY, ADDRESS_BOOK_CONTACTS_QUERY_KEY, PRO_GET_WITHDRAWAL_ADDRESSES_QUERY_KEY } =
  RetailQueryKeys;

/** The contact that the customer has saved for a username or an address; null where there is none. */
export function useQueryContact(params: Partial<ContactFilter>) {
  const fetch = useFetch(getContact);
  const { isLoggedIn } = useAuth();
  // An empty username or address is no question, so the query stays disabled for it.
  const isAsked = ('username' in params && params.username) || ('address' in params && params.address);
  return useQuery({
    queryKey: [ADDRESS_BOOK_CONTACT_QUERY_KEY, params],
    queryFn: async () => {
      try {
        const answer = await fetch(params as ContactFilter);
        // An answer of `true` carries no record. The result is null and not undefined, which React
        // Query doesn't accept as data.
        return (answer !== true && answer.data.data) || null;
      } catch (error) {
        // Only a lost answer leaves the question open and fails the query. Any other error counts
        // as nobody saved.
        if (isAnswerLost(error)) throw error;
        return null;
      }
    },
    enabled: isLoggedIn && Boolean(isAsked),
  });
}

/** The customer's contacts, or those that a search finds; what was found last stays until there is an answer. */
export function useQueryContacts(params: ContactListFilter = {}) {
  const fetch = useFetch(getContacts);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [ADDRESS_BOOK_CONTACTS_QUERY_KEY, params],
    // A text that `mayBeKey` picks out is not sent to the exchange; the search then simply has no
    // hits.
    queryFn: async () => (mayBeKey(params.contact_name ?? '') ? [] : ((await fetch(params)).data.data?.contact ?? [])),
    enabled: isLoggedIn,
    placeholderData: keepPreviousData,
  });
}

/** Changes the customer's contacts; whatever shows one is then read again. */
export function useMutateContacts<Input, Result>(request: (input: Input) => Promise<Result>, text: string) {
  const client = useQueryClient();
  const { t } = useTranslation();
  return useMutation({
    mutationFn: request,
    onSuccess: () => {
      const changed = [
        ADDRESS_BOOK_CONTACTS_QUERY_KEY,
        ADDRESS_BOOK_CONTACT_QUERY_KEY,
        PRO_GET_WITHDRAWAL_ADDRESSES_QUERY_KEY,
      ];
      // A key matches as a prefix, so the queries under it go stale whatever their filter. Nothing
      // waits for them: the mutation is done before they are read again.
      for (const key of changed) void client.invalidateQueries({ queryKey: [key] });
      void SnackbarService.show({ description: t(text) });
    },
  });
}

export function useMutateCreateContact() {
  const create = useFetch(createContact);
  const find = useFetch(getContact);
  return useMutateContacts(
    async (contact: NewContact) =>
      lookUpIfLost(
        create(contact).then(({ data }) => data.data),
        async () => {
          const answer = await find(filterOf(contact));
          const saved = answer === true ? undefined : answer.data.data;
          // The name has to match as well. A contact saved earlier for the same address under
          // another name doesn't prove that this request went through.
          return saved?.contact_name === contact.contact_name ? saved : undefined;
        },
      ),
    'snackbar.address_created',
  );
}

/**
 * Takes only what identifies the recipient; the contact's name and the details of the person stay
 * out of the question.
 */
const filterOf = (contact: NewContact): ContactFilter =>
  'username' in contact
    ? { username: contact.username }
    : { address: contact.address, currency: contact.currency, memo: contact.memo };

/**
 * Compares only the fields that were to change. With just `contact_name: 'Ibu'` given, a contact
 * called "Ibu" passes, since `every` holds for an empty list.
 */
const isChanged = ({ contact_name, blockchain_contact }: AddressBookContact, changes: ContactChanges) =>
  (changes.contact_name ?? contact_name) === contact_name &&
  Object.entries(changes.blockchain_contact ?? {}).every(
    ([field, value]) => blockchain_contact?.[field as keyof BlockchainContact] === value,
  );

export function useMutateUpdateContact() {
  const update = useFetch(updateContact);
  const list = useFetch(getContacts);
  return useMutateContacts(
    async (changes: ContactChanges) =>
      lookUpIfLost(
        update(changes).then(({ data }) => data.data),
        async () => {
          // Searches by the new name, if there is one, and then picks by id, because a name that
          // matches may belong to another contact.
          const contacts = (await list({ contact_name: changes.contact_name })).data.data?.contact;
          return contacts?.find((contact) => contact.id === changes.id && isChanged(contact, changes));
        },
      ),
    'send.fatf.snackbar.change_success',
  );
}
