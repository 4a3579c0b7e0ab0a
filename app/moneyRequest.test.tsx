/*
 * Puts forms that move money through lost answers, double presses, locks, log-outs and changes of
 * customer, and checks that money moves once and that its own customer hears of it. The forms
 * describe their request as a `MoneyMove` and send it with `useMoneyRequest`, `useMoneySteps` or
 * `moveInTurn`; the sandbox exchange answers as a test has planned. Two things are compared in the
 * end: what the form was told, kept in `outcomes`, and what the exchange carried out, counted by
 * `withdrawals`. Notes of money on its way lie in the device's store under `sent_money`, which
 * several tests read or write themselves.
 */
import { StackActions } from '@react-navigation/native';
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { fetchConfigBuilder } from 'modules/pro/core/public';
import { AuthActions, type UserDetail, useAuthBoundStore } from 'packages/auth';
import { storePin } from 'packages/auth/credentials';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import {
  type MoneyMove,
  moveInTurn,
  RetailQueryKeys,
  request,
  useFetch,
  useMoneyRequest,
  useMoneySteps,
  useQuery,
} from 'packages/network';
import { instance } from 'packages/network/client';
import { text } from 'packages/network/form';
import { enterTraffic, isRoadBusy } from 'packages/network/money/traffic';
import { useSentMoney } from 'packages/network/money/useSentMoney';
import { clearQueryCache } from 'packages/network/query/queryClient';
import { encryptedKVStore, forgetCustomer } from 'packages/storage';
import { Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { Text } from 'react-native';
import { authenticatorCode } from '../sandbox/rules/authenticator';
import { signIn } from '../tools/jest/signIn';
import { startUp } from './startup/startUp';
import { exchange, KEY, openAppAs, press, type } from './testApp';

// A feature that moves money, written as features are.

const record = { transaction_id: text };

/**
 * Some tests plan delays of 1500 or 2000, longer than this timeout. There the request gives up
 * before its answer, and the outcome has to be looked up.
 */
const postWithdrawal = (total_amount: string) =>
  request({
    method: 'POST',
    url: '/v3/fund/withdraw',
    timeout: 700,
    data: { payload: { total_amount } },
    answer: { data: record },
    // A refusal may come with status 200, told by a `reason` in the body. Without one this gives
    // `undefined`, and the body is held against `answer`.
    refusalIn: (body) => (body as { reason?: string }).reason,
  });
const history = () =>
  request({ url: '/v1/wallet/history/list', params: { txType: 'withdraw' }, answer: { payload: [record] } });

/**
 * `note` keeps the newest withdrawal's id before anything is sent, and `lookUp` compares with it
 * once an answer is lost. If the newest was A and is now B, the money has moved and B is the
 * answer; if it is still A, nothing is found. With an empty history the note is `undefined`, and
 * whatever record turns up counts as new.
 */
const withdrawal: MoneyMove<string, { data: { transaction_id: string } }, string | undefined> = {
  name: 'withdrawal',
  // These words stand in messages shown away from the form, so they have to name the move and its
  // amount by themselves.
  what: (amount) => `withdraw Rp ${amount}`,
  note: async (_, ask) => (await ask(history())).data.payload[0]?.transaction_id,
  request: postWithdrawal,
  lookUp: async (_, ask, last) => {
    const [newest] = (await ask(history())).data.payload;
    return newest && newest.transaction_id !== last ? { data: newest } : undefined;
  },
  // Where the customer can look for themselves when the outcome is unknown or an earlier move has
  // turned up.
  list: () => ({ name: 'TransactionHistoryScreen' }),
};

/**
 * Leaves for the page of success on `done` alone. With any other outcome the form does nothing but
 * record it; messages are up to the code that sends.
 */
function Withdraw() {
  const { press, isBusy } = useMoneyRequest(withdrawal);
  const onConfirm = async () => {
    const outcome = await press('50000');
    outcomes.push(outcome.is);
    if (outcome.is === 'done') void navigationService.reset('WithdrawSuccessScreen');
  };
  return (
    <Button loading={isBusy} onPress={onConfirm} testID="confirm">
      Confirm
    </Button>
  );
}

/**
 * Reads the history through the query cache, as a real list would, and shows how many withdrawals
 * there are.
 */
function History() {
  const request = useFetch(history);
  const { data } = useQuery({ queryKey: [RetailQueryKeys.TRANSACTIONS_QUERY_KEY], queryFn: request });
  return <Text>{`${data?.data.payload.length} withdrawals`}</Text>;
}

const Success = () => <Text>On its way to your bank</Text>;

/** Another task, with something typed already. */
const Order = () => <input data-testid="order" />;

/**
 * Finds a move by the name kept in a note. The key has to equal the move's `name`, or a note from
 * an earlier run leads to no `lookUp`.
 */
const moves = { withdrawal: async () => withdrawal };
/** What the app does when it has started. */
function Start() {
  useSentMoney(moves);
  return <Withdraw />;
}

const outcomes: string[] = [];

const screens = { TransactionHistoryScreen: History, WithdrawSuccessScreen: Success, OrderScreen: Order };
const openForm = () => openAppAs({}, { Withdraw, ...screens });
const confirmButton = () => screen.findByTestId('confirm');

/** What the exchange has carried out for the customer. */
async function withdrawals() {
  const headers = { authorization: `Bearer ${useAuthBoundStore.getState().jwt.jwt}` };
  return (await axios.get(`${exchange}/retail/v1/wallet/history/list?txType=withdraw`, { headers })).data.payload
    .length;
}

/** The app locks while a request is on its way, after so many others; resolves a moment after that has its answer. */
const locksMeanwhile = (url: string, others = 0) =>
  new Promise<void>((resolve) => {
    const { request, response } = instance.interceptors;
    const sending = request.use((config) => {
      if (config.url !== url) return config;
      // The lock is put off by a timer so that the request is let out first.
      if (others === 0) setTimeout(AuthActions.lock);
      others -= 1;
      return config;
    });
    const answering = response.use((answer) => {
      if (answer.config.url !== url || others >= 0) return answer;
      request.eject(sending);
      response.eject(answering);
      // The pause gives the app time to react to the answer, so that a test can check that nothing
      // was told behind the lock.
      setTimeout(resolve, 100);
      return answer;
    });
  });

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  startUp();
  await i18n.changeLanguage('en');
});

afterEach(async () => {
  await forgetCustomer();
  cleanup();
  AuthActions.lock();
  clearQueryCache();
  // Emptied last, because an open press may still report its end while the customer is being
  // forgotten.
  outcomes.length = 0;
});

test('pressed twice, however long something still has to be fetched, money moves once', async () => {
  const customer = await openForm();
  // The delay holds up the note that is fetched before the money is sent. That is the gap in which
  // a second press could slip in.
  await customer.plan({ url: '/v1/wallet/history/list', delay: 300 });
  const button = await confirmButton();
  fireEvent.click(button);
  fireEvent.click(button);
  await waitFor(() => expect(button.getAttribute('aria-busy')).toBe('true'));
  // Two presses came before the button showed that it was busy, this one comes after. Neither the
  // second nor the third may send anything.
  fireEvent.click(button);
  await screen.findByText('On its way to your bank');
  expect(await withdrawals()).toBe(1);
});

test('an answer that is lost after the work was done is found, and nothing is said of a failure', async () => {
  const customer = await openForm();
  // The exchange carries out the withdrawal but its answer doesn't arrive. `lookUp` then finds a
  // record newer than the noted one, so the form hears `done`.
  await customer.plan({ url: '/v3/fund/withdraw', loseAnswer: true });
  fireEvent.click(await confirmButton());
  await screen.findByText('On its way to your bank');
  expect(screen.queryByTestId('snackbar-error')).toBeNull();
  expect(await withdrawals()).toBe(1);
});

// The form stays in the stack below the page that was pushed. Its press ends as `left`, so it
// doesn't navigate and pull the customer away from what they are typing; a message tells the
// outcome instead.
test('whoever has begun something else keeps it when the outcome comes, and reads of it there', async () => {
  const customer = await openForm();
  for (const [answer, message] of [
    [{}, 'Accepted: withdraw Rp 50000'],
    [
      { status: 400, body: { error: { message: { en: 'Too much.' } } } },
      'Not carried out: withdraw Rp 50000. Too much.',
    ],
  ] as const) {
    await customer.plan({ url: '/v3/fund/withdraw', delay: 300, ...answer });
    // More than one form may be in the document, and the last is the one on top.
    fireEvent.click((await screen.findAllByTestId('confirm')).at(-1)!);
    await navigationService.dispatch(StackActions.push('OrderScreen'));
    await type('order', '0.25');
    await screen.findByText(message);
    // The typed value is still there, so the page was neither replaced nor mounted anew.
    expect(screen.getByTestId<HTMLInputElement>('order').value).toBe('0.25');
    await navigationService.back();
    await waitFor(() => expect(screen.queryByTestId('order')).toBeNull());
  }
  expect(outcomes).toEqual(['left', 'left']);
});

function MarketForm({ market }: { market: string }) {
  const { press } = useMoneyRequest(withdrawal, { onMoved: () => {} });
  return <Text onPress={async () => outcomes.push((await press('50000')).is)}>{`Order ${market}`}</Text>;
}

function Markets() {
  const [market, setMarket] = useState('BTC');
  // The `key` makes React drop the form and mount a new one when the market changes, so the form
  // that was pressed is gone although the page is not.
  return (
    <>
      <MarketForm key={market} market={market} />
      <Text onPress={() => setMarket('ETH')}>Next market</Text>
    </>
  );
}

test('an outcome that comes when the page shows another form says what it is about', async () => {
  const customer = await openAppAs({}, { Markets, ...screens });
  const body = { error: { message: { en: 'Too much.' } } };
  await customer.plan({ url: '/v3/fund/withdraw', delay: 300, status: 400, body });
  await press('Order BTC');
  // The switch of markets has to come after the request has set off. Earlier, the press would
  // still be in preparation and nothing would be sent.
  await waitFor(() => expect(isRoadBusy()).toBe(true));
  await press('Next market');
  await screen.findByText('Not carried out: withdraw Rp 50000. Too much.');
  // The pressed form no longer exists, so its press ends as `left` and the reason goes into a
  // message that names the move.
  expect(outcomes).toEqual(['left']);
});

test('what was on its way when the app ended is looked up at the next start, and not sent again unseen', async () => {
  const customer = await openForm();
  await customer.plan({ url: '/v3/fund/withdraw', delay: 400 });
  fireEvent.click(await confirmButton());
  // The note is written before the answer comes. It is copied here, because it has done its duty
  // once the success is shown.
  await waitFor(() => expect(encryptedKVStore.getString('sent_money')).toContain('50000'));
  const kept = encryptedKVStore.getString('sent_money')!;
  await screen.findByText('On its way to your bank');
  cleanup();

  for (const Screen of [Withdraw, Start]) {
    // Puts the note back under another id, so that it looks like one left by an earlier run:
    // `"id":"x"` becomes `"id":"of-the-last-run-x"`. With its old id it could pass for a move that
    // this run knows about.
    encryptedKVStore.set('sent_money', kept.replace(/"id":"/, '"id":"of-the-last-run-'));
    await customer.opens({ Screen, ...screens });
    // `Start` looks up old notes by itself and reports them. `Withdraw` alone learns of them at
    // the next press, which then asks the customer to check first instead of sending.
    if (Screen === Start) await screen.findByText('Accepted: withdraw Rp 50000');
    else {
      fireEvent.click(await confirmButton());
      await screen.findByText('Your last one went through: withdraw Rp 50000.');
      await press('Check first');
      await screen.findByText('1 withdrawals');
    }
    cleanup();
  }
  // Still the one from the beginning: neither the start nor the new press has sent another.
  expect(await withdrawals()).toBe(1);
});

let ended = 0;
let answerEnding = () => {};
/**
 * A closing whose answer the test gives by hand. `ended` counts how often it was sent, and
 * `answerEnding` resolves the latest request; `ends` names the position, by which closings are
 * told apart from other moves.
 */
const ending: MoneyMove<void, unknown> = {
  what: () => 'close a position',
  ends: () => 'position BTC',
  request: () => () => {
    ended += 1;
    return new Promise<object>((resolve) => {
      answerEnding = () => resolve({});
    });
  },
};

/**
 * `isRepeatable` leaves the form open for a further press after `done`, and `ends` names the same
 * position as the move, so this form can be used while other money is on its way.
 */
function Close() {
  const { press, isBusy } = useMoneyRequest(ending, { isRepeatable: true, ends: ['position BTC'] });
  return <Text onPress={async () => outcomes.push((await press()).is)}>{isBusy ? 'Closing' : 'Close'}</Text>;
}

/**
 * The same withdrawal, but allowed to go while a closing has no answer yet, which the last part of
 * the next test relies on.
 */
const margin: typeof withdrawal = { ...withdrawal, passesEndings: true };
function Margin() {
  const { press, isBusy } = useMoneyRequest(margin, { isRepeatable: true });
  return <Text onPress={async () => outcomes.push((await press('70000')).is)}>{isBusy ? 'Adding' : 'Add margin'}</Text>;
}

const Positions = () => (
  <>
    <Margin />
    <Withdraw />
    <Close />
    <Close />
    <MarketForm market="BTC" />
  </>
);

test('a position can be closed while other money has no answer: once, and nothing else slips through with it', async () => {
  const customer = await openAppAs({}, { Positions, ...screens });
  await customer.plan({ url: '/v3/fund/withdraw', delay: 600 });
  await press('Order BTC');
  await waitFor(() => expect(isRoadBusy()).toBe(true));
  // Both buttons close the same position and are clicked in one go. Both show that they are busy,
  // but one request goes out.
  for (const button of screen.getAllByText('Close')) fireEvent.click(button);
  await waitFor(() => expect(screen.getAllByText('Closing')).toHaveLength(2));
  expect(ended).toBe(1);
  answerEnding();
  await waitFor(() => expect(screen.getAllByText('Close')).toHaveLength(2));
  // Sorted because it isn't fixed which of the two ends first: one press has closed the position,
  // the other was left.
  expect(outcomes.sort()).toEqual(['done', 'left']);

  fireEvent.click(await confirmButton());
  await waitFor(() => expect(outcomes).toHaveLength(3));
  // The withdrawal form has no leave to pass, so the press just now has added nothing to the first
  // order.
  expect(await withdrawals()).toBe(1);
  // The other way round the closing holds up all but other closings.
  await press('Close');
  await press('Order BTC');
  await waitFor(() => expect(outcomes).toHaveLength(4));
  // Now the closing is the one without an answer, and the order that was pressed after it isn't
  // sent.
  expect(await withdrawals()).toBe(1);
  // All but margin, that is, which may save another position.
  await press('Add margin');
  await waitFor(async () => expect(await withdrawals()).toBe(2));
  answerEnding();
  await waitFor(() => expect(outcomes).toHaveLength(6));
});

/** As a log-out does. Gives the way back in. */
async function leave() {
  const { auth, jwt } = useAuthBoundStore.getState();
  await forgetCustomer();
  auth.setUser(undefined);
  jwt.setJwt('');
  return async () => {
    // Whoever used the phone in between is forgotten first, so that their notes don't meet the
    // returning customer. The token is set before the user, so requests set off by the log-in
    // already carry it.
    await forgetCustomer();
    jwt.setJwt(jwt.jwt);
    auth.setUser(auth.user);
  };
}

test('the next customer of the phone waits for no request of the last one, and its end opens no road for them', async () => {
  await openAppAs({}, { Positions, ...screens });
  await press('Close');
  await waitFor(() => expect(isRoadBusy()).toBe(true));
  await leave();
  await signIn('next@example.com');
  // The closing of the last customer is still unanswered, yet it holds nothing up for the next.
  expect(isRoadBusy()).toBe(false);
  const next = enterTraffic();
  // A request that doesn't end keeps the road busy for the next customer. The old answer then
  // arrives, and the road has to stay theirs until `leave`.
  void next.go(undefined, () => new Promise(() => {}));
  answerEnding();
  await waitFor(() => expect(outcomes).toHaveLength(1));
  expect(isRoadBusy()).toBe(true);
  next.leave();
});

// The tree isn't unmounted between the customers, so the state of the form's button has to follow
// the customer and not the component.
test('a form that stays open for the next customer waits for no press of the last one', async () => {
  const customer = await openAppAs({}, { Positions, ...screens });
  await customer.plan({ url: '/v3/fund/withdraw', delay: 1500 });
  await press('Add margin');
  await screen.findByText('Adding');
  await waitFor(() => expect(isRoadBusy()).toBe(true));
  await leave();
  await signIn('next@example.com', { balances: { IDR: '1000000' } });
  await press('Add margin');
  // The next customer's press is through while the last one's is still open: `done` is theirs, and
  // the count below is read with their token.
  await waitFor(() => expect(outcomes).toEqual(['done']));
  expect(await withdrawals()).toBe(1);
  // The last customer's answer frees no press of the next one.
  await customer.plan({ url: '/v3/fund/withdraw', email: 'next@example.com', delay: 2000 });
  await press('Add margin');
  // The `left` belongs to the last customer's press. The button has to go on showing `Adding`,
  // because the next customer's own request is still open; its `done` comes last.
  await waitFor(() => expect(outcomes).toEqual(['done', 'left']));
  expect(screen.queryByText('Adding')).toBeTruthy();
  await waitFor(() => expect(outcomes).toEqual(['done', 'left', 'done']));
});

test('what was still being prepared at a log-out stays where it is, also after the next log-in', async () => {
  const customer = await openForm();
  await customer.plan({ url: '/v1/wallet/history/list', delay: 500 });
  // Sent without a form, so no screen could stop it. The amount comes from a function that is
  // called when it is needed.
  const outcome = moveInTurn(withdrawal, async () => '50000');
  // After 100 of 500 ms the history needed for the note is still on its way, so the log-out falls
  // before anything is sent.
  await new Promise((resolve) => setTimeout(resolve, 100));
  await (await leave())();
  // Being the same customer again isn't enough: the log-out has ended what was in preparation, and
  // no money moves.
  expect((await outcome).is).toBe('left');
  expect(await withdrawals()).toBe(0);
});

test('whoever logs out and in again while money is on its way sends it once', async () => {
  const customer = await openAppAs({}, { Start, ...screens });
  await customer.plan({ url: '/v3/fund/withdraw', delay: 1500 });
  fireEvent.click(await confirmButton());
  await waitFor(() => expect(encryptedKVStore.getString('sent_money')).toContain('50000'));
  const comeBack = await leave();
  // The log-out takes the notes off the device. What is still open has to be remembered in another
  // way, or the press after the return would send a second time.
  expect(encryptedKVStore.getString('sent_money')).toBeUndefined();
  await comeBack();
  cleanup();
  await customer.opens({ Start, ...screens });
  fireEvent.click(await confirmButton());
  // The form is a new one, yet busy at once, because the first request is still without an
  // outcome.
  expect((await confirmButton()).getAttribute('aria-busy')).toBe('true');
  await screen.findByText('Accepted: withdraw Rp 50000');
  expect(await withdrawals()).toBe(1);
  // The note came back with its customer and is struck out once the outcome has been told.
  expect(encryptedKVStore.getString('sent_money')).toBe('[]');
});

const tooMuch = { status: 400, body: { error: { message: { en: 'Too much.' } } } };
// The last column is what the exchange has carried out in the end, read with the first customer's
// token: 1 where the money moved, 0 after a refusal.
test.each([
  ['success', {}, 'Accepted: withdraw Rp 50000', 1],
  ['refusal', tooMuch, 'Not carried out: withdraw Rp 50000. Too much.', 0],
  ['refusal after the code', { ...tooMuch, challenge: 'codes' }, 'Not carried out: withdraw Rp 50000. Too much.', 0],
  ['lost answer', { loseAnswer: true }, 'Accepted: withdraw Rp 50000', 1],
])('a %s that came while its customer was away is told to them alone', async (_, answer, message, count) => {
  const customer = await openForm();
  await customer.plan({ url: '/v3/fund/withdraw', delay: 500, ...answer });
  fireEvent.click(await confirmButton());
  await waitFor(() => expect(encryptedKVStore.getString('sent_money')).toContain('50000'));
  if ('challenge' in answer) {
    await screen.findByTestId('pin_input');
    await type('pin_input', await customer.lastOTP());
    await screen.findByText('Loading...');
    // The request with the code has to be on its way before the log-out. Otherwise the case would
    // be one of a customer who left before the codes, where nothing is sent.
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  const comeBack = await leave();
  await signIn('next@example.com');
  cleanup();
  await customer.opens({ Start, ...screens });
  expect((await confirmButton()).getAttribute('aria-busy')).not.toBe('true');
  await waitFor(() => expect(outcomes).toEqual(['left']));
  // The outcome has come by now, and the wrong customer must not read of it, not even of the
  // amount.
  expect(screen.queryByText(/withdraw Rp/)).toBeNull();

  // The next customer logs out, then the first one returns and finds the message that was kept for
  // them.
  await leave();
  await comeBack();
  await screen.findByText(message);
  expect(await withdrawals()).toBe(count);
});

/**
 * Without a `name` no note could be matched with its move at a later start, so what is known of
 * this one lives in the running app alone.
 */
const unnamed: typeof withdrawal = { ...withdrawal, name: undefined };
function Unnamed() {
  const { press } = useMoneyRequest(unnamed);
  return <Text onPress={async () => outcomes.push((await press('50000')).is)}>Close position</Text>;
}

test('whoever logs out and in again hears also of what no device remembers', async () => {
  const customer = await openAppAs({}, { Unnamed, ...screens });
  await customer.plan({ url: '/v3/fund/withdraw', delay: 500, loseAnswer: true });
  await press('Close position');
  await waitFor(() => expect(isRoadBusy()).toBe(true));
  const comeBack = await leave();
  await comeBack();
  // The answer was lost and its form's press is over. What the customer gets is the honest word
  // that the outcome isn't known, rather than silence.
  await screen.findByText(/^We can't confirm this yet/);
});

test('a refusal that came behind the lock is told to whoever comes back with the password', async () => {
  const customer = await openForm();
  await storePin('012345');
  const { auth, jwt } = useAuthBoundStore.getState();
  await customer.plan({ url: '/v3/fund/withdraw', delay: 300, ...tooMuch });
  fireEvent.click(await confirmButton());
  await waitFor(() => expect(isRoadBusy()).toBe(true));
  AuthActions.lock();
  // The answer takes 300 ms, so after 600 the refusal has come behind the lock.
  await new Promise((resolve) => setTimeout(resolve, 600));
  // Coming back with the password instead of the PIN wipes the device's store first. The refusal
  // has to outlast that, as the same customer follows.
  await forgetCustomer();
  jwt.setJwt(jwt.jwt);
  auth.setUser(auth.user);
  await screen.findByText('Not carried out: withdraw Rp 50000. Too much.');
});

test('what has become of the last one is no news for the next customer', async () => {
  const customer = await openForm();
  // Written by hand as an earlier run would have left it. `name` leads to the move, `what` is the
  // text of the message, and `at` is now, so that the note isn't an old one.
  const last = { id: 'last', name: 'withdrawal', what: 'withdraw Rp 50000', input: '50000', at: Date.now() };
  encryptedKVStore.set('sent_money', JSON.stringify([last]));
  const { jwt } = useAuthBoundStore.getState().jwt;
  const headers = { authorization: `Bearer ${jwt}` };
  // Sent past the app, so that the exchange really has a withdrawal which the look-up of that note
  // can find.
  await axios.post(`${exchange}/retail/v3/fund/withdraw`, { payload: { total_amount: '50000' } }, { headers });
  await customer.plan({ url: '/v1/wallet/history/list', delay: 500 });
  fireEvent.click(await confirmButton());
  // The press is in the middle of its look-up when the customer changes. Its result would
  // otherwise be shown to the next one.
  await new Promise((resolve) => setTimeout(resolve, 100));
  await leave();
  await signIn('next@example.com');
  await waitFor(() => expect(outcomes).toEqual(['left']));
  expect(screen.queryByText(/Your last one went through/)).toBeNull();
});

test("another customer's notes are nobody's, however they have stayed on the device", async () => {
  await openForm();
  const last = { id: 'theirs', name: 'withdrawal', what: 'withdraw Rp 50000', input: '50000', at: Date.now() };
  encryptedKVStore.set('sent_money', JSON.stringify([last]));
  // The store names another customer as the owner of the notes. The press therefore goes through
  // without the question about a last one.
  encryptedKVStore.set('sent_money_customer', 'last@example.com');
  fireEvent.click(await confirmButton());
  await screen.findByText('On its way to your bank');
});

test('what moves in its turn goes on when its customer is back, by the figures of that moment', async () => {
  await openForm();
  await storePin('012345');
  const { auth, jwt } = useAuthBoundStore.getState();
  // The amount is decided in a function, so it can be asked again. It is called once before the
  // lock and once after the return, as the balance may have changed in between; just the second
  // decision leads to a request.
  const decide = jest.fn(async () => '50000');
  // Locks while the history for the note is being read, which is before the money is sent.
  const locked = locksMeanwhile('/v1/wallet/history/list');
  const outcome = moveInTurn(withdrawal, decide);
  await locked;
  jwt.setJwt(jwt.jwt);
  auth.setUser(auth.user);
  expect((await outcome).is).toBe('done');
  expect(decide).toHaveBeenCalledTimes(2);
  expect(await withdrawals()).toBe(1);
});

test('on a full device nothing is sent that nobody could look for, and what has moved is told all the same', async () => {
  await openForm();
  const full = () => {
    throw new Error('full');
  };
  // The store writes through the browser's `Storage` in these tests, so a `setItem` that throws
  // stands for a device without room.
  const device = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(full);
  fireEvent.click(await confirmButton());
  await screen.findByText(/^There's no room left on this device/);
  // No note could be written, so a lost answer could not be looked up at a later start. The
  // request is held back for that reason.
  expect(await withdrawals()).toBe(0);

  device.mockRestore();
  const { request } = instance.interceptors;
  // Now the room runs out just as the request goes out, when the note is already written. Failing
  // to strike the note out must not hide that the money has moved.
  const filling = request.use((config) => {
    if (config.url === '/v3/fund/withdraw') jest.spyOn(Storage.prototype, 'setItem').mockImplementation(full);
    return config;
  });
  // The press that found no room has to be over before the next one counts.
  await waitFor(() => expect(outcomes).toEqual(['left']));
  fireEvent.click(await confirmButton());
  await screen.findByText('On its way to your bank');
  expect(outcomes).toEqual(['left', 'done']);
  request.eject(filling);
  jest.restoreAllMocks();
});

const taken: string[] = [];

/**
 * One press with several moves. The outcome of the first is that of the press, and those of the
 * others go to `taken`, in the order of the amounts. The steps run one after the other, since each
 * `send` is awaited.
 */
function Family() {
  const { press } = useMoneySteps(async (send, amounts: string[]) => {
    const [first, ...others] = amounts;
    const outcome = await send(withdrawal, first!);
    for (const amount of others) taken.push((await send(withdrawal, amount)).is);
    return outcome;
  });
  return <Text onPress={async () => outcomes.push((await press(['50000', '60000', '70000'])).is)}>Take all</Text>;
}

test('one press holds several steps, and each has an outcome of its own', async () => {
  const customer = await openAppAs({}, { Family, ...screens });
  // One plan for each amount: a slow success, a refusal, and a success whose answer is lost.
  for (const answer of [{ delay: 50 }, { status: 400 }, { loseAnswer: true }]) {
    await customer.plan({ url: '/v3/fund/withdraw', ...answer });
  }
  await press('Take all');
  await press('Take all');
  await waitFor(() => expect(outcomes).toContain('done'));
  // The second press ends at once as `left`, while the first still holds all its steps. So it
  // comes first in the list.
  expect(outcomes).toEqual(['left', 'done']);
  expect(taken).toEqual(['refused', 'done']);
  // The first and the third amount moved. The refusal in the middle neither stops the steps after
  // it nor counts.
  expect(await withdrawals()).toBe(2);
});

test('when the customer changes in the middle of a press, the rest of it is neither sent nor told', async () => {
  const customer = await openAppAs({}, { Family, ...screens });
  await storePin('012345');
  // Counts requests and not withdrawals, because a step that was sent and refused would not show
  // in the history. The log also holds the requests of earlier tests, hence the difference to
  // `before`.
  const sent = async () => {
    const { data } = await axios.get<{ url: string }[]>(`${exchange}/sandbox/log`);
    return data.filter(({ url }) => url.includes('/v3/fund/withdraw')).length;
  };
  const before = await sent();
  taken.length = 0;
  for (const delay of [1, 300]) await customer.plan({ url: '/v3/fund/withdraw', delay });
  // With 1 as the second argument the first withdrawal passes and the lock falls during the
  // second.
  const answer = locksMeanwhile('/v3/fund/withdraw', 1);
  await press('Take all');
  await answer;
  await signIn('next@example.com');
  await waitFor(() => expect(outcomes).toEqual(['left']));
  // The first of the three is told to nobody by name here, as `taken` starts with the second
  // amount...
  expect(taken).toEqual(['done', 'left']);
  expect(await sent()).toBe(before + 2);
  expect(screen.queryByText(/^Accepted/)).toBeNull();
});

test('the app may lock between the steps of a press: the rest of them waits for its customer', async () => {
  await openAppAs({}, { Family, ...screens });
  await storePin('012345');
  const { auth, jwt } = useAuthBoundStore.getState();
  taken.length = 0;
  const locked = locksMeanwhile('/v1/wallet/history/list', 1);
  await press('Take all');
  await locked;
  expect(outcomes).toEqual([]);
  jwt.setJwt(jwt.jwt);
  auth.setUser(auth.user);
  await waitFor(() => expect(outcomes).toEqual(['done']));
  expect(taken).toEqual(['done', 'done']);
  expect(await withdrawals()).toBe(3);
});

test.each([
  ['an empty record', {}],
  ["a gateway's page", '<html>Welcome</html>'],
])('%s is no answer: nobody knows the outcome, and the form is gone', async (_, body) => {
  const customer = await openForm();
  await customer.plan({ url: '/v3/fund/withdraw', status: 200, body });
  fireEvent.click(await confirmButton());
  await screen.findByText("We can't confirm this yet");
  expect(screen.queryByTestId('confirm')).toBeNull();
  await press('Got it');
  await screen.findByText('0 withdrawals');
  expect(outcomes).toEqual(['unknown']);
});

test.each([
  ['with an error', { status: 400, body: { error: { message: { en: 'Your balance is too low.' } } } }],
  ['in an answer', { status: 200, body: { reason: 'Your balance is too low.' } }],
])('a refusal that comes %s says why, and the customer may press again', async (_, answer) => {
  const customer = await openForm();
  await customer.plan({ url: '/v3/fund/withdraw', ...answer });
  fireEvent.click(await confirmButton());
  await screen.findByText('Your balance is too low.');
  await waitFor(() => expect(outcomes).toEqual(['refused']));
  fireEvent.click(await confirmButton());
  await screen.findByText('On its way to your bank');
  expect(await withdrawals()).toBe(1);
});

test('what the exchange wants first is no refusal for the form to speak of', async () => {
  const customer = await openForm();
  await customer.plan({ url: '/v3/fund/withdraw', status: 403, body: { error: { type: 'need_data_renewal' } } });
  fireEvent.click(await confirmButton());
  await waitFor(() => expect(outcomes).toEqual(['left']));
});

test('an outcome waits behind the lock, and for nobody but its own customer', async () => {
  for (const isSame of [true, false]) {
    const customer = await openForm();
    await storePin('012345');
    const { auth, jwt } = useAuthBoundStore.getState();
    await customer.plan({ url: '/v3/fund/withdraw', delay: 300 });
    const answer = locksMeanwhile('/v3/fund/withdraw');
    fireEvent.click(await confirmButton());
    await answer;
    expect(outcomes).toEqual([]);

    jwt.setJwt('token');
    auth.setUser(isSame ? auth.user : ({ email: 'next@example.com' } as UserDetail));
    await waitFor(() => expect(outcomes).toEqual([isSame ? 'done' : 'left']));
    outcomes.length = 0;
    cleanup();
  }
});

test('whoever leaves the form or its codes has sent nothing', async () => {
  const customer = await openForm();
  await customer.plan({ url: '/v3/fund/withdraw', challenge: 'codes' });
  fireEvent.click(await confirmButton());
  await screen.findByTestId('pin_input');
  await navigationService.back();
  await waitFor(() => expect(outcomes).toEqual(['left']));

  await customer.plan({ url: '/v1/wallet/history/list', delay: 300 });
  fireEvent.click(await confirmButton());
  await navigationService.reset('TransactionHistoryScreen');
  await waitFor(() => expect(outcomes).toEqual(['left', 'left']));
  expect(await withdrawals()).toBe(0);
});

test('a right code whose answer is lost moves money once', async () => {
  const customer = await openForm();
  await customer.plan({ url: '/v3/fund/withdraw', challenge: 'codes', loseAnswer: true });
  fireEvent.click(await confirmButton());
  await screen.findByTestId('pin_input');
  await type('pin_input', await customer.lastOTP());
  await screen.findByText('On its way to your bank');
  expect(await withdrawals()).toBe(1);
});

const proWithdrawal: MoneyMove<string, unknown> = {
  what: (amount) => `withdraw BTC ${amount}`,
  request: (amount) =>
    fetchConfigBuilder({
      method: 'post',
      url: '/v1/private/create-withdrawal',
      params: { amount },
      answer: { withdrawal_id: text },
    }),
  lookUp: jest.fn(async () => ({ data: {} })),
};

function ProWithdraw() {
  const { press } = useMoneyRequest(proWithdrawal);
  return <Text onPress={async () => outcomes.push((await press('0.5')).is)}>Withdraw</Text>;
}

test('a Pro form hears of the outcome although the codes have taken its place', async () => {
  const customer = await openAppAs({}, { ProWithdraw });
  await press('Withdraw');
  await screen.findByTestId('pin_input');
  // After a wrong code the next one is asked for on a page of its own.
  await type('pin_input', '000000');
  await screen.findByText("That code doesn't match. Check the latest message.");
  await customer.plan({ url: 'confirm-withdrawal', loseAnswer: true });
  await type('pin_input', await customer.lastOTP());
  await waitFor(() => expect(outcomes).toEqual(['done']));
});

test('after a wrong code of the authenticator the right one is typed on the same page', async () => {
  await openAppAs({ authenticator: true }, { ProWithdraw });
  await press('Withdraw');
  await screen.findByTestId('pin_input');
  await type('pin_input', '000000');
  await screen.findByText("That code doesn't match. Check the app.");
  jest.mocked(proWithdrawal.lookUp!).mockClear();
  await type('pin_input', authenticatorCode(KEY));
  await waitFor(() => expect(outcomes).toEqual(['done']));
  expect(proWithdrawal.lookUp).not.toHaveBeenCalled();
});

test('a Pro withdrawal whose customer left before the codes is called off', async () => {
  const customer = await openAppAs({}, { ProWithdraw });
  await customer.plan({ url: 'create-withdrawal', delay: 500 });
  await press('Withdraw');
  await waitFor(() => expect(isRoadBusy()).toBe(true));
  await (await leave())();
  await waitFor(() => expect(outcomes).toEqual(['left']));
  expect(screen.queryByText(/withdraw BTC/)).toBeNull();
});

test.each([
  ['authenticator', { authenticator: true }, 'Check the app.'],
  ['message', {}, 'Check the latest message.'],
])('a wrong code of the %s, refused after the log-out, is told as that', async (_, protection, hint) => {
  const customer = await openAppAs(protection, { ProWithdraw });
  await press('Withdraw');
  await screen.findByTestId('pin_input');
  await customer.plan({ url: 'confirm-withdrawal', delay: 800 });
  await type('pin_input', '000000');
  await new Promise((resolve) => setTimeout(resolve, 200));
  const comeBack = await leave();
  cleanup();
  await customer.opens({ Start });
  await comeBack();
  await screen.findByText(`Not carried out: withdraw BTC 0.5. That code doesn't match. ${hint}`);
});
