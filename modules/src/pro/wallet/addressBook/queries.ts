/*
 * Reads and changes the saved recipients of the Pro wallet through React Query. A read logs in to
 * Pro and joins the two lists of the exchange into one array. A change is sent first and then
 * looked up in a fresh read, not in the cache, which still holds the book from before; on success
 * the cached books are invalidated, so that open lists load again.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { type ProFetchParams, useFetch, useLoginPro } from 'modules/pro/core/public';
import { useApproved } from 'packages/account/useVerified';
import { useTranslation } from 'packages/i18n';
import { lookUpIfLost, RetailQueryKeys, useQuery } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import {
  addAddress,
  addUsername,
  deleteEntry,
  type EntryChanges,
  getEntries,
  type NewAddress,
  type NewUsername,
  type ProAddressBookEntry,
  updateEntry,
  validateAddress,
} from './api';

const { ADDRESS_BOOK_CONTACTS_QUERY_KEY, PRO_GET_WITHDRAWAL_ADDRESSES_QUERY_KEY } = RetailQueryKeys;

/**
 * One shared array, so that its reference stays the same from render to render.
 */
const none: ProAddressBookEntry[] = [];

function useAskEntries() {
  const fetch = useFetch(getEntries);
  const { ensureLogin } = useLoginPro();
  // The mutations below call this without `asset`, so their lookups aren't narrowed to a single
  // asset.
  return (asset?: string): Promise<ProAddressBookEntry[]> =>
    ensureLogin(async () => {
      const { withdrawal_addresses, dovra_contacts } = (await fetch(asset)).data.data;
      return [...withdrawal_addresses, ...dovra_contacts];
    });
}

/** Whom the customer has saved for sends from Pro, also for one asset alone. */
export function useQueryProAddressBook(asset?: string) {
  const ask = useAskEntries();
  const { isVerified, state } = useApproved(none);
  const query = useQuery({
    queryKey: [PRO_GET_WITHDRAWAL_ADDRESSES_QUERY_KEY, { asset }],
    queryFn: () => ask(asset),
    enabled: isVerified,
  });
  // The query is disabled until the customer is verified and would merely stay pending, so `state`
  // is given in its place.
  return isVerified ? query : state;
}

/** The names that a new one must differ from; the exchange has the last word. */
export const useTakenNames = (own?: string): string[] | undefined =>
  useQueryProAddressBook()
    .data?.map(({ label }) => label)
    .filter((label) => label !== own);

/** Changes the book, and gives the entry as it stands there now; undefined where it can't be read at the moment. */
function useMutateEntry<Input extends { label: string }>(
  describe: (input: Input) => ProFetchParams,
  isDone: (entry: ProAddressBookEntry, input: Input) => boolean,
  text?: string,
) {
  const client = useQueryClient();
  const { t } = useTranslation();
  const send = useFetch(describe);
  const ask = useAskEntries();
  return useMutation({
    mutationFn: async (input: Input) => {
      // `isDone` serves twice: it tells whether a lost request took effect after all, and it picks
      // the entry to return.
      const find = async () => (await ask()).find((entry) => isDone(entry, input));
      // An ordinary answer becomes null, so `found` is an entry only if the lookup supplied it.
      const found = await lookUpIfLost(
        send(input).then(() => null),
        find,
      );
      // The change has gone through by now, so a failed read gives undefined instead of an error
      // that would invite sending it again.
      return found ?? find().catch(() => undefined);
    },
    // Given to `useMutation` rather than to `mutate`, so it runs even after the calling screen has
    // unmounted.
    onSuccess: () => {
      forget(client);
      if (text) void SnackbarService.show({ description: t(text) });
    },
  });
}

/** Both books may show the same people. */
function forget(client: ReturnType<typeof useQueryClient>): void {
  // Keys match by their beginning: the bare first element also reaches the books cached under `{
  // asset }`, whichever asset that was.
  for (const key of [PRO_GET_WITHDRAWAL_ADDRESSES_QUERY_KEY, ADDRESS_BOOK_CONTACTS_QUERY_KEY]) {
    void client.invalidateQueries({ queryKey: [key] });
  }
}

/** Whoever has left the page by then reads `text` where they are. */
export const useMutateAddWithdrawalAddress = (text?: string) =>
  useMutateEntry<NewAddress>(
    addAddress,
    (entry, { label, address }) => 'address' in entry && entry.label === label && entry.address === address,
    text,
  );

export const useMutateAddWithdrawalUsername = (text?: string) =>
  useMutateEntry<NewUsername>(
    addUsername,
    (entry, { label, username }) => 'username' in entry && entry.label === label && entry.username === username,
    text,
  );

export const useMutateUpdateAddress = () =>
  useMutateEntry<EntryChanges>(
    updateEntry,
    (entry, changes) => {
      // The label alone proves nothing if the edit kept it, so address entries are compared by
      // their owner's details too.
      if (entry.label !== changes.label) return false;
      // Entries with a username carry their id in `id`, not in `address_id`.
      if ('username' in entry) return entry.id === changes.address_id;
      return (
        entry.address_id === changes.address_id &&
        entry.full_name === changes.full_name &&
        entry.residential_address === changes.residential_address
      );
    },
    'addressbook.snackbar.edit_success',
  );

export function useMutateDeleteAddress() {
  const client = useQueryClient();
  const { t } = useTranslation();
  const remove = useFetch(deleteEntry);
  const ask = useAskEntries();
  return useMutation({
    // The lookup is turned round: if the label is gone the answer is true, while a label still
    // there gives false, which `|| undefined` turns into "not found".
    mutationFn: (label: string) =>
      lookUpIfLost(
        remove(label).then(() => true),
        async () => !(await ask()).some((entry) => entry.label === label) || undefined,
      ),
    onSuccess: () => {
      forget(client);
      void SnackbarService.show({ description: t('snackbar.address_deleted') });
    },
  });
}

/** Whether the exchange can send an asset there. */
export function useQueryIsAddressValid(place: { address: string; asset: string; network: string }) {
  const fetch = useFetch(validateAddress);
  const { ensureLogin } = useLoginPro();
  // The whole `place` is in the key, so an answer for one address or network is never shown for
  // another.
  return useQuery({
    queryKey: ['pro_validate_address', place],
    queryFn: () => ensureLogin(async () => (await fetch(place)).data.data.is_valid),
    enabled: Boolean(place.address && place.network),
  });
}
