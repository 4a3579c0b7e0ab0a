/*
 * Checks what the chat is told and when it has to be closed. The payload cases write to the
 * key-value store, which is cleared before each test, and read it back through `chatPayload`. The
 * others run `startChatbot` and look at `useOpenChat`, which is not reset in between: each start
 * replaces the chat that an earlier test left there.
 */
import {
  K_STORAGE_CHATBOT_PAGE_SOURCE as PAGE_SOURCE,
  K_STORAGE_CHATBOT_TRANSACTION_ID as TRANSACTION,
} from 'modules/shared/maintenance/help';
import { lock } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { axios } from 'packages/network/outsideClient';
import { defaultKVStore, forgetCustomer } from 'packages/storage';
import { closeChatBot, startChatbot, useOpenChat } from './chatBot';
import { chatPayload } from './useChatBot';

const guest = { email: '', flow: 'retail', name: '', phone: '' };
const problem = { JourneySlug: 'nf-direct-problem_assugg', transactionId: 'tx-1' };

beforeEach(() => defaultKVStore.clearAll());

// The last row uses a name that every object inherits. It gives the same context as no page at
// all, because only own keys of the page sources count.
test.each([
  [undefined, undefined, {}],
  ['TRADING', 'tx-1', { ...problem, pageSlug: 'trading', pageSource: 'Trading' }],
  [undefined, 'tx-1', problem],
  ['toString', 'tx-1', problem],
])('asked from the page %s about the transaction %s, the chat hears of %j', (source, transaction, context) => {
  if (source) defaultKVStore.set(PAGE_SOURCE, source);
  if (transaction) defaultKVStore.set(TRANSACTION, transaction);
  expect(chatPayload('retail')).toEqual({ ...guest, ...context });
});

test('a chat opens without the address that the customer comes from', async () => {
  ConfigInit();
  await axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, { url: '/outside/ip', status: 500 });
  await startChatbot({ botId: 'sandbox', ...guest });
  const told = new URL(useOpenChat.getState().chat!.address!).hash.slice(1);
  expect(JSON.parse(decodeURIComponent(told)).payload).toEqual({ ...guest, ip: '0.0.0.0' });
});

test('a chat that was closed while it was opening stays closed', async () => {
  const opening = startChatbot({ botId: 'sandbox', ...guest });
  // Set before the first `await`, so it is there as soon as the call returns.
  expect(useOpenChat.getState().chat).toEqual({});
  closeChatBot();
  await opening;
  expect(useOpenChat.getState().chat).toBeUndefined();
});

test('a chat closes when the app locks: it would lie above the lock', async () => {
  await startChatbot({ botId: 'sandbox', ...guest });
  expect(useOpenChat.getState().chat).toBeDefined();
  lock();
  expect(useOpenChat.getState().chat).toBeUndefined();
});

test("the next customer's chat does not open with the last one's transaction", async () => {
  defaultKVStore.set(PAGE_SOURCE, 'TRADING');
  defaultKVStore.set(TRANSACTION, 'tx-1');
  await forgetCustomer();
  expect(chatPayload('retail')).toEqual(guest);
});
