/*
 * Runs the two referrer sheets against a sandbox exchange with two accounts: sari is the customer
 * who is signed in, budi the friend. The tests check what the customer sees and also count, in the
 * sandbox's log, the requests that were really sent. Hiding the keyboard is played by calling the
 * listeners that the sheet has registered.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useAuthBoundStore } from 'packages/auth/useAuthBoundStore';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { networkInit } from 'packages/network/networkInit';
import { type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { InputReferrerCodeBottomSheet } from './InputReferrerCodeBottomSheet';
import { ReferralV2BottomSheetConfirmation } from './ReferralV2BottomSheetConfirmation';

const exchange = process.env.SANDBOX_URL;
/**
 * Keeps the names of one run apart from those of recent ones on the same sandbox. Six base-36
 * digits of milliseconds come round after about 25 days.
 */
const run = Date.now().toString(36).slice(-6);
const email = `referral@${run}.test`;
const sari = `@sari${run}`;
const budi = `@budi${run}`;

const requests = async (method: string, url: string) => {
  const { data } = await axios.get<{ method: string; url: string; email?: string }[]>(`${exchange}/sandbox/log`);
  // Filtered by email, so requests made for other accounts in the same sandbox don't change the
  // counts.
  return data.filter((one) => one.method === method && one.url.includes(url) && one.email === email).length;
};

function Wrapper({ children }: { children: ReactNode }) {
  // Kept in state, so a new render doesn't throw the cache away, while each newly mounted sheet
  // starts with an empty one.
  const [client] = useState(() => new QueryClient({ defaultOptions: { queries: { retry: false } } }));
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}

/** Browsers have no keyboard of their own to put away. */
const hideKeyboard = new Set<() => void>();

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
  // Collects the listeners, whatever the event, for the test to call. `remove` really deletes,
  // which is how the test can see that unmounting unsubscribes.
  Keyboard.addListener = ((_event: string, listener: () => void) => {
    hideKeyboard.add(listener);
    return { remove: () => hideKeyboard.delete(listener) };
  }) as typeof Keyboard.addListener;

  const password = 'secret';
  const open = (fields: object) => axios.post(`${exchange}/sandbox/accounts`, { password, ...fields });
  await open({ email: `budi@${run}.test`, username: { username: budi, version: 2 } });
  await open({ email, username: { username: sari, version: 2 } });
  const answer = await axios.post(`${exchange}/retail/v3/user/login/email`, { payload: { email, password } });
  const { auth, jwt } = useAuthBoundStore.getState();
  // The header carries the scheme in front of the token, and the store is given the bare token.
  jwt.setJwt(answer.headers.authorization.replace('Bearer ', ''));
  auth.setUser({ id: email, user_id: email, email, email_verified: true });
});

test("a friend's code is looked up when the keyboard goes, the customer's own never", async () => {
  const found: string[] = [];
  render(<InputReferrerCodeBottomSheet onSubmit={(username) => found.push(username)} />, { wrapper: Wrapper });
  const field = screen.getByTestId<HTMLInputElement>('txt-input-friend-code-username');
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  const message = () => screen.queryByTestId('lbl-username-not-found')?.textContent;
  const hide = () => {
    for (const listener of hideKeyboard) listener();
  };
  const lookUps = () => requests('GET', '/v2/tag?');

  expect(field.value).toBe('@');
  hide();
  type('');
  hide();
  // Typed in capitals and without the @, and still to be recognised as the customer's own.
  type(sari.slice(1).toUpperCase());
  await waitFor(() => expect(message()).toBe("This is your own code. Enter a friend's."));
  hide();
  fireEvent.click(screen.getByTestId('btn-input-friend-code-primary'));
  // Three times the keyboard went and once the button was pressed, without a single lookup.
  expect(await lookUps()).toBe(0);

  type('nobody');
  hide();
  await waitFor(() => expect(message()).toBe("We couldn't find this code. Check it and try again."));
  type(budi.slice(1).toUpperCase());
  const button = screen.getByTestId('btn-input-friend-code-primary');
  fireEvent.click(button);
  await waitFor(() => expect(button.getAttribute('aria-disabled')).toBe('true'));
  // The disabled button shows that the lookup is under way; hiding the keyboard now must not start
  // a second one.
  hide();
  await waitFor(() => expect(found).toEqual([budi]));
  expect(message()).toBeUndefined();
  hide();
  // One lookup for nobody and one for budi. Neither the hide during the second nor the one after
  // its answer has added any.
  expect(await lookUps()).toBe(2);

  cleanup();
  expect(hideKeyboard.size).toBe(0);
});

test('a code is kept once it is confirmed; the one on record is only shown', async () => {
  const events: string[] = [];
  const close = () => void events.push('closed');
  const sent = () => requests('POST', '/v2/referral-v2/referrer');
  const confirm = (code: string) => {
    cleanup();
    render(<ReferralV2BottomSheetConfirmation close={close} code={code} onSuccess={() => events.push('done')} />, {
      wrapper: Wrapper,
    });
    fireEvent.click(screen.getByTestId('btn-input-friend-code-confirmation-primary'));
  };

  // The customer's own code is sent, but the sandbox has to refuse it, so the sheet neither closes
  // nor reports success.
  confirm(sari);
  await waitFor(async () => expect(await sent()).toBe(1));
  // Nothing announces that an event will not come, so a wrong one gets 100 ms to turn up.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(events).toEqual([]);

  confirm(budi.toUpperCase());
  // The order counts: the sheet closes before the caller is told.
  await waitFor(() => expect(events).toEqual(['closed', 'done']));

  cleanup();
  render(<ReferralV2BottomSheetConfirmation close={close} referrerCode={budi} />, { wrapper: Wrapper });
  expect(screen.getByTestId('lbl-friend-code-username').textContent).toBe(budi);
  fireEvent.click(screen.getByTestId('btn-friend-code-primary'));
  expect(events).toEqual(['closed', 'done', 'closed']);
  // The refused request and the kept one; the sheet for a code on record has sent none.
  expect(await sent()).toBe(2);
});
