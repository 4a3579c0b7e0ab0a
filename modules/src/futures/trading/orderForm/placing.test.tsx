/*
 * Checks the placing of orders against a sandbox exchange, comparing what the exchange holds
 * afterwards with what the customer was told. `Form` hands its request functions to module
 * variables, so a test can ask the exchange only once `LoggedIn` has let the form render. Answers
 * are bent in two ways: `plan` queues them in the sandbox, while axios interceptors delay or
 * rewrite them on arrival. The last two groups also mount `Start`, which takes up orders left over
 * from before a logout or an earlier run.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import {
  getPerpsOpenOrders,
  getPerpsOrderHistory,
  type PerpsOrder,
  ProPopupService,
  postCancelPerpsOrder,
  postClosePosition,
  postPerpsOrder,
  useFetch,
  useLoginPro,
  usePerpsStore,
  useProStore,
  type WantedPerpsOrder,
} from 'modules/pro/core/public';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { useAuthBoundStore } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { useSentMoney } from 'packages/network/money/useSentMoney';
import { networkInit } from 'packages/network/networkInit';
import { instance } from 'packages/network/outsideClient';
import { randomUUID } from 'packages/platform/random';
import { encryptedKVStore, forgetCustomer } from 'packages/storage';
import {
  BottomSheetService,
  BottomSheetServiceComponent,
  SnackbarService,
  SnackbarServiceComponent,
} from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { steadyNow } from 'packages/utils/steadyNow';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { signIn } from '../../../../../tools/jest/signIn';
import { emptyEntry } from './entry';
import { familyOf } from './family';
import { type PressedOrder, perpsGuard, perpsOrder, usePlacePerpsOrder } from './placing';

const exchange = process.env.SANDBOX_URL;
const symbol = 'BTCUSDT-PERP';
let email = '';
/**
 * Becomes part of the email, so that each test has a customer without orders from the test before.
 */
let customers = 0;
const sandbox = (control: string, fields: object) => axios.post(`${exchange}/sandbox/${control}`, { email, ...fields });

const price = bn(1000);
const estimate = { price, sizeBase: bn('0.01'), sizeQuote: bn(10), wantedBase: bn('0.01'), wantedQuote: bn(10) };
const entry = {
  ...emptyEntry(),
  price: '1000',
  size: '0.01',
  hasTriggers: true,
  takeProfit: { price: '1100', basis: 'MARK' },
  stopLoss: { price: '900', basis: 'MARK' },
} as const;
const waiting: PressedOrder = { entry, estimate, family: familyOf(entry, estimate, 'BUY', symbol) };
/**
 * Read at the press and not at render, so a group can swap it after the form is on the screen.
 * Whoever does so has to put `waiting` back.
 */
let pressed = waiting;

let cleared = 0;
let ask: ReturnType<typeof useFetch<Parameters<typeof getPerpsOpenOrders>, { orders: PerpsOrder[] }>>;
let post: (order: WantedPerpsOrder) => Promise<unknown>;
let cancel: (id: string) => Promise<unknown>;
let close: (position: { symbol: string }) => Promise<unknown>;
let askHistory: typeof ask;

function Form() {
  const { place } = usePlacePerpsOrder({ onMoved: () => (cleared += 1) });
  ask = useFetch(getPerpsOpenOrders);
  post = useFetch(postPerpsOrder);
  cancel = useFetch(postCancelPerpsOrder);
  close = useFetch(postClosePosition);
  askHistory = useFetch(getPerpsOrderHistory);
  return <Text onPress={() => void place(pressed)}>Long</Text>;
}
/** What the exchange has of the customer's orders. */
const ordersThere = async () => (await ask({})).data.data.orders.sort((one, other) => (one.type < other.type ? -1 : 1));
const kindsThere = async () => (await ordersThere()).map(({ type }) => type);

/**
 * The keys are the moves' own names, the same as in the entry that the last test writes into
 * storage.
 */
const moves = { perpsOrder: async () => perpsOrder, perpsGuard: async () => perpsGuard };
function Start() {
  useSentMoney(moves);
  return null;
}

function LoggedIn({ children }: { children: React.ReactNode }) {
  const { ensureLogin } = useLoginPro();
  const [isReady, setIsReady] = useState(false);
  useEffect(() => void ensureLogin(() => setIsReady(true)), [ensureLogin]);
  return isReady && children;
}

const said: (string | undefined)[] = [];

const open = (page: React.ReactNode) =>
  render(
    <QueryClientProvider client={new QueryClient()}>
      <ThemeProvider>
        {page}
        <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
        <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
      </ThemeProvider>
    </QueryClientProvider>,
  );

/** The next answers to orders, one after the other. */
async function plan(...answers: object[]) {
  // Awaited one by one, because the order of the queue matters: a refusal meant for a guard could
  // otherwise hit the order itself.
  for (const answer of answers) await sandbox('plan', { url: 'place-order', ...answer });
}
/**
 * Takes one place in the queue while the order still goes through, so that the answer planned
 * after it meets a guard.
 */
const asPlanned = { delay: 1 };
const refused = { status: 200, body: { data: {}, message: 'REJECTED', reason: 'Not today.' } };

beforeAll(() => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
});
beforeEach(async () => {
  said.length = 0;
  cleared = 0;
  customers += 1;
  await forgetCustomer();
  // A recorder takes the place of the popup: its texts are read from `said`, those of snackbars
  // and sheets from the screen.
  ProPopupService.setProPopup({ show: ({ text }) => said.push(text), closePopup: () => {}, closeComponent: () => {} });
  email = `futures-${customers}@dovra.test`;
  await signIn(email, { kyc: { status: 'approved' } });
  await sandbox('pro-money', { wallet: 'futures', balances: { USDT: '2000' } });
  open(
    <LoggedIn>
      <Form />
    </LoggedIn>,
  );
  // From here on `ask`, `post`, `cancel` and `close` are set, as the button appears together with
  // them.
  await screen.findByText('Long');
});

/**
 * Nothing is awaited between the clicks, so the second one comes while the first order is still
 * without an answer. It must send nothing.
 */
function pressTwice() {
  for (const _ of 'ab') fireEvent.click(screen.getByText('Long'));
}
/**
 * Sorted by name, as `ordersThere` does: the order, its take profit, its stop loss. Later tests
 * compare with this very array by reference, so an equal copy wouldn't do there.
 */
const ALL = ['LIMIT', 'MARKET_IF_TOUCHED', 'STOP'];

test.each([
  ['an order', asPlanned],
  ['an order whose answer is lost', { loseAnswer: true }],
])('%s goes out once, and what guards its position goes with it', async (_, answer) => {
  await plan(answer);
  pressTwice();
  await waitFor(() => expect(said).toEqual(['Order placed']), { timeout: 5000 });
  const orders = await ordersThere();
  expect(orders.map(({ type }) => type)).toEqual(ALL);
  // `withIds` gives each of the three a client order id of its own but one common link id, hence
  // sizes 3 and 1.
  expect(new Set(orders.map((order) => order.client_order_id)).size).toBe(3);
  expect(new Set(orders.map((order) => order.client_order_link_id)).size).toBe(1);
  expect(cleared).toBe(1);
});

test('a refused order brings nothing with it', async () => {
  await plan(refused);
  pressTwice();
  await screen.findByText('Not today.');
  expect(await kindsThere()).toEqual([]);
  // After a refusal the form keeps its entry, since `onMoved` is only for an order that is placed
  // or may be.
  expect(cleared).toBe(0);
});

test('where nobody takes an order that may not wait, there is nothing to guard', async () => {
  // The message says SUCCESS, yet nothing was filled: `refusalIn` makes a refusal of it, so
  // `placeGuards` isn't reached.
  await plan({ status: 200, body: { data: { status: 'CANCELED', cum_size: '0' }, message: 'SUCCESS' } });
  pressTwice();
  await screen.findByText(/couldn't be filled at your price/);
  expect(cleared).toBe(0);
  const { data: log } = await axios.get<{ url: string; email?: string }[]>(`${exchange}/sandbox/log`);
  // One request in the log shows both that the second click sent nothing and that no guard
  // followed.
  expect(log.filter((sent) => sent.email === email && sent.url.includes('place-order'))).toHaveLength(1);
});

/** Gives the next answer to an order two seconds late, and lets this happen meanwhile. */
function answerLate(meanwhile: (id: string) => Promise<unknown>) {
  const answers = instance.interceptors.response;
  const late = answers.use(async (answer) => {
    if (!answer.config.url?.includes('place-order')) return answer;
    // Removed before the waiting starts, so that only this answer is late and those to the guards
    // aren't.
    answers.eject(late);
    await meanwhile(answer.data.data.order_id);
    // Two seconds is the limit in `mayBeOver`. Any sooner, the guard would go out without a look
    // at how its order ended.
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return answer;
  });
}

test('an order that was canceled before its late answer came leaves no guard for an older position', async () => {
  // The older position: a guard for the canceled order would find something to close here.
  await sandbox('futures-order', { symbol, side: 'BUY', type: 'MARKET', size: '0.01' });
  answerLate(cancel);
  pressTwice();
  await waitFor(() => expect(said).toHaveLength(1), { timeout: 5000 });
  expect(await kindsThere()).toEqual([]);
});

describe('after the late answer to an order that was filled at once', () => {
  const bought = { symbol, side: 'BUY', type: 'MARKET', size: '0.01' };
  // Only the stop loss is left as a guard. The market order itself is filled and not open, so the
  // exchange lists either `STOP` or nothing.
  const atMarket = { ...entry, type: 'MARKET', takeProfit: emptyEntry().takeProfit } as const;
  const lists = instance.interceptors.response;
  let lagging = 0;
  /** Answers of the exchange that don't know yet of what has just happened. */
  const lag = (url: string, empty: object) => {
    lagging = lists.use((answer) =>
      answer.config.url?.includes(url) ? { ...answer, data: { ...answer.data, data: empty } } : answer,
    );
  };
  beforeEach(() => {
    pressed = { entry: atMarket, estimate, family: familyOf(atMarket, estimate, 'BUY', symbol) };
  });
  afterEach(() => {
    lists.eject(lagging);
    pressed = waiting;
  });

  // Doubt speaks for the guard: `isNeeded` doesn't ask for the list of positions, and a history
  // that fails leaves `endOf` without an answer.
  test.each<[string, () => Promise<unknown>, string[]]>([
    [
      'its position is guarded, though the list of positions lags',
      async () => lag('positions', { positions: [] }),
      ['STOP'],
    ],
    [
      'its position is guarded, though nobody says what became of the order',
      () => sandbox('plan', { url: 'get-order-history', status: 503 }),
      ['STOP'],
    ],
    ['nothing is missing where the position was closed', () => close({ symbol }), []],
    [
      'nor where the history lags behind that',
      async () => {
        // The history is served without the closing order, so `endOf` says `filled` and the guard
        // is sent after all. Its refusal stays untold because `isPositionThere` finds nothing.
        await close({ symbol });
        const { orders } = (await askHistory({ symbol })).data.data;
        lag('get-order-history', { orders: orders.filter(({ exec_inst }) => !exec_inst) });
      },
      [],
    ],
    [
      "a position that was opened anew isn't guarded by it",
      async () => {
        // The new position has the same side and size, so only the closing order in the history
        // shows that the guarded one is gone.
        await close({ symbol });
        await sandbox('futures-order', bought);
      },
      [],
    ],
  ])(
    '%s',
    async (_, meanwhile, kinds) => {
      answerLate(meanwhile);
      pressTwice();
      // The late answer takes 2 s, and three looks for a position add two pauses of 1 s, so this
      // needs more time than the other tests.
      await waitFor(() => expect(said).toEqual(['Order placed']), { timeout: 9000 });
      expect(await kindsThere()).toEqual(kinds);
      expect(screen.queryByText(/without the stop loss|hasn't answered/)).toBeNull();
    },
    15_000,
  );

  test('nothing guards what was closed, also where the clock ran ahead when the order was pressed', async () => {
    const { order, stopLoss } = pressed.family;
    const at = useProStore.getState().timestamp.getAdjustedTimestamp();
    // Pressed two hours ahead of the clock: the difference is about -7,200,000 ms. `mayBeOver`
    // takes its absolute value; the bare number would be below 2000, and the guard would go out
    // unchecked.
    const opener = { clientOrderId: randomUUID(), pressedAt: steadyNow() + 7_200_000 };
    await post({ ...order, ...opener });
    await close({ symbol });
    const guard = { ...order, ...stopLoss, clientOrderId: randomUUID(), guard: 'stopLoss', at, opener } as const;
    expect(await perpsGuard.note!(guard, jest.fn())).toBe(false);
  });
});

test('whatever is missing of a guarded order is told by name', async () => {
  // Used up in the order of sending: the order goes through, the take profit is refused, and the
  // stop loss gets a 503, which leaves its fate unknown.
  await plan(asPlanned, refused, { status: 503 });
  pressTwice();
  await screen.findByText('Your order is placed, but without the take profit', {}, { timeout: 15_000 });
  screen.getByText('Take profit: Not today.');
  screen.getByText('Stop loss: not confirmed yet');
  // The sheet replaces the popup: `isUnguarded` keeps `place` from calling `tellPlaced`.
  expect(said).toEqual([]);
  expect(await kindsThere()).toEqual(['LIMIT']);
});

test.each([
  ['the order was answered', [{ delay: 500 }], ALL],
  ['what guards it was refused', [asPlanned, { ...refused, delay: 500 }, { ...refused, delay: 500 }], ['LIMIT']],
])(
  'whoever logged out when %s has its stop loss, or reads that it is missing, once they are back',
  async (_, answers, kinds) => {
    await plan(...answers);
    // Taken before the logout, as its `user` and `jwt` are put back further down.
    const { auth, jwt } = useAuthBoundStore.getState();
    const { request, response } = instance.interceptors;
    const count = { sent: 0, answered: 0 };
    const sending = request.use((config) => {
      if (config.url?.includes('place-order')) count.sent += 1;
      return config;
    });
    const answering = response.use((answer) => {
      if (answer.config.url?.includes('place-order')) count.answered += 1;
      return answer;
    });
    pressTwice();
    // The logout has to fall between the last request and its answer; the planned 500 ms keep that
    // gap open.
    await waitFor(() => expect(count.sent).toBe(answers.length));
    await forgetCustomer();
    auth.setUser(undefined);
    jwt.setJwt('');
    await waitFor(() => expect(count.answered).toBe(answers.length), { timeout: 5000 });
    request.eject(sending);
    response.eject(answering);
    // The interceptor counts an answer before the code that waits for it has run, so that code
    // gets a moment to finish while nobody is logged in.
    await new Promise((resolve) => setTimeout(resolve, 100));

    jwt.setJwt(jwt.jwt);
    auth.setUser(auth.user);
    open(<Start />);
    const news = kinds === ALL ? /^Accepted/ : 'Your order is placed, but without the take profit and stop loss';
    await screen.findByText(news, {}, { timeout: 5000 });
    await waitFor(async () => expect(await kindsThere()).toEqual(kinds), { timeout: 5000 });
  },
);

// An hour (3,600,000 ms) is past the ten minutes that `goOn` allows, so the missing guards are
// only told. The `FOK` order ends unfilled, which `refusalIn` turns into a refusal.
test.each([
  ['is guarded then', 0, ALL],
  ['hours ago is not touched any more', 3_600_000, ['LIMIT']],
  ['without a position brings nothing with it', 0, [], 'FOK'],
])('an order that the next start of the app finds %s', async (_, age, kinds, timeInForce = 'GTC') => {
  const at = useProStore.getState().timestamp.getAdjustedTimestamp() - age;
  const { order, takeProfit, stopLoss } = pressed.family;
  const sent = { ...order, timeInForce, clientOrderId: randomUUID(), linkId: randomUUID(), at };
  await post(sent);
  // These guards carry no `opener`, so `mayBeOver` is false and they are sent without a look at
  // the history.
  const guards = Object.entries({ takeProfit, stopLoss }).map(([guard, each]) => ({
    ...sent,
    ...each,
    clientOrderId: randomUUID(),
    guard,
  }));
  const what = 'go long';
  // The order is at the exchange already, so it has to be found by its client order id and not
  // sent again. Only `input.at` is moved back by the age, as `goOn` counts from that; the entry's
  // own `at` stays recent.
  const left = [{ id: `last run ${age}`, name: 'perpsOrder', what, input: { ...sent, guards }, at: Date.now() }];
  encryptedKVStore.set('sent_money', JSON.stringify(left));
  // The app starts without keys for futures; it gets new ones at most twice a minute.
  if (kinds === ALL) usePerpsStore.getState().auth.setPerpsAuth({ keyId: null, privateKey: null });
  open(<Start />);
  const outcome = kinds.length ? 'Accepted: go long' : /couldn't be filled at your price/;
  await screen.findByText(outcome, {}, { timeout: 5000 });
  if (age)
    await screen.findByText('Your order is placed, but without the take profit and stop loss', {}, { timeout: 5000 });
  await waitFor(async () => expect(await kindsThere()).toEqual(kinds));
});
