import type { FetchConfig } from 'packages/network';

/** What the exchange has told the customer. */
export type InboxItem = {
  title: string;
  body: string;
  created_at: string;
  /** A path in the app, such as "/wallet". */
  deeplink?: string;
  product_type?: string;
};

export const getInbox = (params: {
  type: string;
  page: number;
  limit: number;
}): FetchConfig<{ data: { inboxes?: InboxItem[] } }> => ({ url: '/v3/inbox', params });
