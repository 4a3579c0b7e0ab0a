import { useSettled } from 'packages/utils/useSettled';
import { useState } from 'react';
import { useQueryContacts } from './contacts/queries';

const PAGE = 15;

/** Contacts whose name or username holds what is typed; the list of each search grows by itself. */
export function useContactSearch(typed: string, currency: string) {
  const keyword = useSettled(typed);
  const [grown, setGrown] = useState({ keyword, limit: PAGE });
  const limit = grown.keyword === keyword ? grown.limit : PAGE;
  const contacts = useQueryContacts({ contact_name: keyword, username: keyword, currency, limit });
  const { data, isPlaceholderData } = contacts;
  return {
    contacts,
    showMore: () => {
      if (data && !isPlaceholderData && data.length >= limit) setGrown({ keyword, limit: limit + PAGE });
    },
  };
}
