/*
 * Fetches the notices of one type in pages of 20 unless told otherwise, and only while somebody is
 * logged in. Callers that ask for the same type and limit share one cached answer.
 */
import { useAuth } from 'packages/auth';
import { readPages, useFetch, useInfiniteQuery } from 'packages/network';
import { getInbox, type InboxItem } from './api';

const INBOX_QUERY_KEY = 'inbox';

/**
 * Notices have no id, so time, title and body together tell one from another.
 */
const pages = readPages(({ created_at, title, body }: InboxItem) => [created_at, title, body].join());

/** Notices of one type, newest first, as one list that grows with each `fetchNextPage`. */
export function useQueryInbox({ product_type, limit = 20 }: { product_type: string; limit?: number }) {
  const { isLoggedIn, user } = useAuth();
  const fetch = useFetch(getInbox);
  // The user's id is part of the key, so one customer's notices don't show up for the next.
  return useInfiniteQuery({
    queryKey: [INBOX_QUERY_KEY, { product_type, limit }, user?.user_id],
    queryFn: async ({ pageParam: page }) => (await fetch({ type: product_type, page, limit })).data.data.inboxes,
    ...pages,
    enabled: isLoggedIn,
  });
}
