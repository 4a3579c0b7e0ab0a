import { useSettled } from 'packages/utils/useSettled';
import { useState } from 'react';
import type { AddressBookContact } from './contacts/api';
import { useQueryContacts } from './contacts/queries';

const PAGE = 15;

/** Contacts whose name or username holds what is typed; the list of each search grows by itself. */
export function useContactSearch(typed: string, currency: string) {
  const keyword = useSettled(typed);
  const [grown, setGrown] = useState({ keyword, limit: PAGE, from: 0 });
  const { limit, from } = grown.keyword === keyword ? grown : { limit: PAGE, from: 0 };
  const contacts = useQueryContacts({ contact_name: keyword, username: keyword, currency, limit });
  const { data, isPlaceholderData } = contacts;
  // Until the answer is there, nobody stands among the results whom the customer did not look for.
  const isWanted = ({ contact_name, dovra_contact }: AddressBookContact) =>
    [contact_name, dovra_contact?.username].some((name) => name?.toLowerCase().includes(typed.toLowerCase()));
  const isOld = isPlaceholderData || keyword !== typed;
  return {
    contacts: { ...contacts, data: isOld ? data?.filter(isWanted) : data },
    showMore: () => {
      // One that couldn't be read leaves a list short which goes on: it ends where more has brought nothing.
      if (data && !isPlaceholderData && data.length > from)
        setGrown({ keyword, limit: limit + PAGE, from: data.length });
    },
  };
}
