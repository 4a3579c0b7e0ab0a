import { request } from 'packages/network';
import { type Formed, maybe, text } from 'packages/network/form';

/** What the exchange has told the customer. */
const inboxItem = {
  title: text,
  body: text,
  created_at: text,
  /** A path in the app, such as "/wallet". */
  deeplink: maybe(text),
  product_type: maybe(text),
};
export type InboxItem = Formed<typeof inboxItem>;

export const getInbox = (params: { type: string; page: number; limit: number }) =>
  request({ url: '/v3/inbox', params, answer: { data: { inboxes: maybe([inboxItem]) } } });
