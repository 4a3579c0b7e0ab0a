/*
 * Drives the app through requests that the exchange answers with a wish for a code, and checks
 * what the feature that sent them gets to hear. A test opens the app for a customer with some
 * protection, plans how the sandbox exchange is to answer, presses a line of `Sensitive` and types
 * codes on the page that comes up. What becomes of a request lands in the shared list `outcomes`,
 * so a test can tell a pending request (empty list) from one that was answered or cancelled. The
 * helpers read the shared `customer`, so `openAs` has to run before them.
 */
import { StackActions } from '@react-navigation/native';
import { cleanup, screen, waitFor } from '@testing-library/react';
import { fetchConfigBuilder, useFetch as useProFetch } from 'modules/pro/core/public';
import { useMutateSendOTP } from 'modules/security/codes/useMutateSendOTP';
import { AuthActions } from 'packages/auth';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { type FetchConfig, useFetch } from 'packages/network';
import { clearQueryCache } from 'packages/network/query/queryClient';
import { Text } from 'react-native';
import { authenticatorCode } from '../sandbox/rules/authenticator';
import { startUp } from './startup/startUp';
import { confirm, KEY, openAppAs, type Protection, press, type } from './testApp';

// A feature whose requests need codes. Its screen may be gone when they are answered.

const outcomes: string[] = [];
/**
 * Turns the end of a request into one string, which outlives the screen that sent it. An answer
 * becomes its JSON, such as `{"data":{}}`; a cancelled request rejects with no reason and reads
 * `failed: undefined`.
 */
const tell = (request: Promise<{ data: unknown }>) =>
  void request.then(
    ({ data }) => outcomes.push(JSON.stringify(data)),
    (reason) => outcomes.push(`failed: ${reason}`),
  );

/**
 * A request of the retail client. The address in it lets a test check that what is sent again
 * after the codes is the whole first request, body included.
 */
const mailLink = (to: string): FetchConfig => ({
  method: 'POST',
  url: '/v3/user/password/reset',
  data: { payload: { email: to } },
});
const withdraw = (amount: string) =>
  fetchConfigBuilder({ method: 'post', url: '/v1/private/create-withdrawal', params: { amount } });
const addAddress = (address: string) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/add-withdrawal-address',
    params: { address, asset: 'ETH', network: 'Ethereum', label: 'Savings' },
  });

/**
 * Holds requests of both clients, retail and Pro, and the sending of a further code, whose status
 * is part of its text so that tests can wait for it.
 */
function Sensitive() {
  const mail = useFetch(mailLink);
  const send = useProFetch(withdraw);
  const add = useProFetch(addAddress);
  const { mutate: sendOTP, status } = useMutateSendOTP();
  return (
    <>
      <Text onPress={() => sendOTP({ channel: 'sms' })}>{`Another code: ${status}`}</Text>
      <Text onPress={() => tell(mail(customer.email))}>Mail a link</Text>
      <Text onPress={() => tell(send('0.5'))}>Withdraw</Text>
      <Text onPress={() => tell(add(`0x${'a'.repeat(40)}`))}>Add an address</Text>
    </>
  );
}

let customer: Awaited<ReturnType<typeof openAppAs>>;
const openAs = async (protection: Protection) => {
  // What the last customer's requests came to is of no interest, however late it is told.
  outcomes.length = 0;
  // `Sensitive` is passed as the screen to open, and tests later push it again by that name.
  customer = await openAppAs(protection, { Sensitive });
};
/**
 * Plans the password reset unless `next` names another `url`, which then wins because it is spread
 * last.
 */
const plan = (next: object) => customer.plan({ url: '/v3/user/password/reset', ...next });

/**
 * Waits for exactly one entry. A test that sends a second request has to empty `outcomes` first,
 * or the list grows to two and this runs into its timeout.
 */
const outcome = () => waitFor(() => expect(outcomes).toHaveLength(1)).then(() => outcomes[0]);

beforeAll(async () => {
  // The screens change on their own, as answers arrive.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  startUp();
  await i18n.changeLanguage('en');
});

// The app's state lives outside the rendered tree, so unmounting is not enough: the lock and the
// emptied cache keep one customer's session and answers from the next test.
afterEach(() => {
  cleanup();
  AuthActions.lock();
  clearQueryCache();
});

test('a blocked request goes out again whole, with both codes, and whoever waits gets its answer', async () => {
  await openAs({ authenticator: true, mfa: true });
  await plan({ challenge: 'codes' });
  await press('Mail a link');

  // Six digits with a space and a hyphen between them. The refusal awaited below is about a code
  // that doesn't match, so the separators are no obstacle to sending it.
  await type('input-mfa-otp', '00 00-00');
  await type('input-mfa-authenticator-code', authenticatorCode(KEY));
  await confirm();
  await screen.findByText("That OTP doesn't match. Check the latest message.");

  await type('input-mfa-otp', await customer.lastOTP());
  await confirm();
  expect(await outcome()).toBe('{"data":{}}');
  // The mail went to the address that the first request named.
  expect((await customer.messages()).at(-1)).toMatchObject({ to: customer.email });
  // The answer can reach the feature before the page of the codes has closed, so its going is
  // awaited apart.
  await waitFor(() => expect(screen.queryByText('Security check')).toBeNull());
});

test('the wish for a code that answers a code sent again opens no second page for it', async () => {
  await openAs({});
  // Sending a code is itself answered with the wish for a code. If that were treated like the same
  // wish from another request, a page for codes would open on top; here the sending has to count
  // as a success.
  await customer.plan({ url: '/otp/send', status: 403, body: { code: 'err_request_need_otp' } });
  await press('Another code: idle');
  await screen.findByText('Another code: success');
  expect(screen.queryByTestId('pin_input')).toBeNull();
});

test('a code that is right comes through, however soon it follows a wrong one', async () => {
  await openAs({ authenticator: true });
  await plan({ challenge: 'err_need_gauth_otp' });
  await press('Mail a link');
  await type('pin_input', '000000');
  await press('Try again');
  // The field takes the next code once the notice of the wrong one has gone. Typing earlier would
  // test the notice, not the second code.
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  await type('pin_input', authenticatorCode(KEY));
  expect(await outcome()).toBe('{"data":{}}');
});

test('who leaves cancels, unless the right code is already on its way', async () => {
  await openAs({});
  await plan({ challenge: 'codes', delay: 500 });
  await press('Mail a link');
  await screen.findByTestId('pin_input');
  // No code has been typed yet, so going back cancels, and the request rejects without a reason.
  await navigationService.back();
  expect(await outcome()).toBe('failed: undefined');

  outcomes.length = 0;
  await press('Mail a link');
  await screen.findByTestId('pin_input');
  // This time the right code is sent before the customer goes back. The page closes all the same,
  // but the request is already out again and its answer still reaches the feature.
  await type('pin_input', await customer.lastOTP());
  await navigationService.back();
  await waitFor(() => expect(screen.queryByTestId('pin_input')).toBeNull());
  expect(await outcome()).toBe('{"data":{}}');
});

test('a page that opens while a code is checked is not covered, and the answer comes all the same', async () => {
  await openAs({ authenticator: true });
  // The long delay leaves time to open another page while the code is still being checked.
  await plan({ challenge: 'err_need_gauth_otp', delay: 1500 });
  await press('Mail a link');
  await type('pin_input', authenticatorCode(KEY));
  await screen.findByText('Loading...');
  await navigationService.dispatch(StackActions.push('Sensitive'));
  await waitFor(() => expect(screen.queryByText('Loading...')).toBeNull());
  // Shows that the loading state went because of the new page and not because the answer had come;
  // that follows in the next line.
  expect(outcomes).toEqual([]);
  expect(await outcome()).toBe('{"data":{}}');
});

/**
 * The one-time code is fetched from the sandbox at the moment of typing, as a code sent later
 * replaces the one before. The authenticator's code is likewise computed from `KEY` when it is
 * needed, since it changes with time.
 */
const enterOTP = async (isRight: boolean) => type('pin_input', isRight ? await customer.lastOTP() : '000000');
const enterCode = (isRight: boolean) => type('pin_input', isRight ? authenticatorCode(KEY) : '000000');
/**
 * The one-time code is right in either case and just the authenticator's differs. So a refusal
 * here shows that one right code of two is not enough.
 */
const enterBoth = async (isRight: boolean) => {
  await type('input-mfa-otp', await customer.lastOTP());
  await type('input-mfa-authenticator-code', isRight ? authenticatorCode(KEY) : '000000');
  await confirm();
};

test.each([
  ['a one-time code', {}, enterOTP, "That code doesn't match. Check the latest message."],
  ["the authenticator's code", { authenticator: true }, enterCode, "That code doesn't match. Check the app."],
  ['both codes', { authenticator: true, mfa: true }, enterBoth, "That code doesn't match. Check the latest message."],
])('a Pro withdrawal is confirmed by %s, and by nothing less', async (_codes, protection, enter, refusal) => {
  await openAs(protection);
  await press('Withdraw');
  // The page depends on the protection: one field for a single code, two fields where both are
  // asked for. Either shows that the wish for codes has arrived.
  await screen.findByTestId(/^(pin_input|input-mfa-otp)$/);
  await enter(false);
  await screen.findByText(refusal);
  // A wrong code leaves the request pending: the feature hears neither a failure nor an answer
  // until the right code is in.
  expect(outcomes).toEqual([]);
  await enter(true);
  expect(await outcome()).toContain('"status":"processing"');
});

test.each([
  ['a one-time code', {}, enterOTP],
  ["the authenticator's code", { authenticator: true }, enterCode],
  ['both codes', { authenticator: true, mfa: true }, enterBoth],
])('any other Pro request asks for %s, and leads back to the form', async (_codes, protection, enter) => {
  await openAs(protection);
  // Matches the field of the page for one code as well as the first field of the page for both.
  const field = /^(pin_input|input-mfa-otp)$/;
  await press('Add an address');
  await screen.findByTestId(field);
  await navigationService.back();
  expect(await outcome()).toBe('failed: undefined');
  await waitFor(() => expect(screen.queryByTestId(field)).toBeNull());

  // The cancelled request has left `failed: undefined` here, and `outcome` waits for a list of
  // exactly one.
  outcomes.length = 0;
  await press('Add an address');
  await screen.findByTestId(field);
  await enter(false);
  await screen.findByText(/doesn't match/);
  await enter(true);
  expect(await outcome()).toContain('{"data":{"address_id":');
  await waitFor(() => expect(screen.queryByTestId(field)).toBeNull());
  screen.getByText('Add an address');
});

// The retail request is lost when it is sent again with its code, the Pro one at the confirmation
// of the withdrawal. In both the exchange may have done the work, so asking for another code could
// do it twice.
test.each([
  ['Mail a link', { challenge: 'codes' }],
  ['Withdraw', { url: '/v1/fe-api/confirm-withdrawal' }],
])('%s: when the answer to a right code is lost, no other code sends the request again', async (feature, request) => {
  await openAs({ authenticator: true });
  await plan({ ...request, loseAnswer: true });
  await navigationService.dispatch(StackActions.push('Sensitive'));
  await press(feature);
  await enterCode(true);
  // The feature gets the network error itself instead of a new page for codes, and the page that
  // was open closes.
  expect(await outcome()).toBe('failed: AxiosError: Network Error');
  await waitFor(() => expect(screen.queryByTestId('pin_input')).toBeNull());
  await screen.findByText('No internet connection');
});
