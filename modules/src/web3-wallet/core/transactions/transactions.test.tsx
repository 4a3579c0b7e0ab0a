/*
 * Runs `signedMove` against a sandbox exchange, both through `useMoneyRequest` as a page would and
 * by calling `note`, `request` and `lookUp` directly. `control` steers the sandbox: it holds
 * blocks back, or plans how a coming call fails. The tests share two accounts, their balances, the
 * hold on blocks and what `signedMove` remembers, so one test can affect the next. USDC is
 * therefore compared with a balance read at the start of the test.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import { type Ask, type MoneyOutcome, reasonOf, useMoneyRequest } from 'packages/network';
import { RequestPipeline } from 'packages/network/call/app';
import { moveMoney } from 'packages/network/money/moveMoney';
import { networkInit } from 'packages/network/networkInit';
import { queryClient } from 'packages/network/query/queryClient';
import { forgetCustomer } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { openWeb3Wallet } from '../../../../../tools/jest/openWeb3Wallet';
import { getGasFeePayload } from '../fees/fees';
import { custodySession } from '../session/custodySession';
import { sendWeb3 } from '../session/requests';
import { useW3WStore } from '../useW3WStore';
import { postCancellation } from './cancellation';
import { getTransactionDetail } from './detail';
import { isRefusedByNetwork } from './refusals';
import { byCancellation, signedMove } from './signedMove';
import { type Prepared, postFeesEVM, postTokenTransferEVM, postTokenTransferSolana } from './transfers';

const exchange = process.env.SANDBOX_URL;
const control = (path: string, body: object) => axios.post(`${exchange}/sandbox/${path}`, body);

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <RequestPipeline />
    {children}
  </QueryClientProvider>
);

/**
 * The network is spelled in three ways here: 'Ethereum' in the input of a transfer, 'ethereum' in
 * the balances of the sandbox and 'ethereum_mainnet' where fees are asked for.
 */
const USDC = { token_id: '2', network: 'Ethereum' };

beforeAll(async () => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await control('accounts', { email: 'budi@dovra.test', password: 'secret', kyc: { status: 'approved', data: {} } });
  await openWeb3Wallet('sari@dovra.test');
});

type Held = { symbol: string; network: string; owner: string; balance: string };
/**
 * The `!` hides a token that isn't found: the caller then gets undefined and fails on reading
 * `owner` or `balance`.
 */
const heldBy = async (email: string, symbol: string, network = 'ethereum') => {
  const { data } = await axios.get<Held[]>(`${exchange}/sandbox/web3?email=${email}`);
  return data.find((token) => token.symbol === symbol && token.network === network)!;
};

/**
 * Asks for the fees first, because the gas is part of the input. Two calls with the same amount
 * may thus differ in `gas`, and to `send` they would be two different deeds.
 */
async function transfer(amount: string, { token_id, network } = USDC) {
  const { walletID: wallet_id, getWalletAddress } = useW3WStore.getState().W3WID;
  const [from, { owner: to }] = [getWalletAddress(), await heldBy('budi@dovra.test', 'USDC')];
  const question = { amount, blockchain_id: 'ethereum_mainnet', fiat_currency: 'IDR', from, to, token_id, wallet_id };
  const { data: transactionFees } = (await sendWeb3(() => postFeesEVM(question))).data;
  const gas = getGasFeePayload({ level: 'medium', transactionFees });
  return { amount, from, gas, network, to, token_id, wallet_id };
}

const send = signedMove<Awaited<ReturnType<typeof transfer>>>({
  name: 'testSend',
  what: ({ amount }) => `send ${amount}`,
  prepare: async (input, ask) => (await ask(postTokenTransferEVM(input))).data.data,
});

/**
 * There is nothing left to prepare, as the input is the prepared cancellation itself. It needs
 * `byCancellation` because the status asked for is that of the transaction to be taken back: by
 * the usual reading, PENDING would already count as signed.
 */
const cancel = signedMove<Prepared>({
  name: 'testCancel',
  what: () => 'cancel',
  prepare: async (made) => made,
  isSigned: byCancellation,
});

/**
 * Mounts the hook anew for every press, so no state of a component links two tries; the second
 * finds the first through what `signedMove` has kept.
 */
function press<Input>(move: typeof cancel | typeof send, input: Input): Promise<MoneyOutcome<Prepared>> {
  const { result } = renderHook(() => useMoneyRequest(move as typeof cancel, { isRepeatable: true }), { wrapper });
  return act(() => result.current.press(input as Prepared));
}

/**
 * `isPaid` tells whether a fee is reported yet. It reads `chain_evm`, so it is of no use for a
 * Solana transaction.
 */
const statusOf = async (outcome: MoneyOutcome<Prepared>) => {
  if (outcome.is !== 'done') throw new Error(outcome.is);
  const { status, chain_evm } = (await sendWeb3(() => getTransactionDetail(outcome.data.dovra_transaction_id))).data
    .data;
  return { status, isPaid: chain_evm?.gas?.total_fee !== undefined };
};

const friendsUsdc = async () => Number((await heldBy('budi@dovra.test', 'USDC')).balance);

test('a lost answer of the signature is no failure, and a refusal no second transaction', async () => {
  const before = await friendsUsdc();
  // With blocks held back, a signed transaction stays PENDING, so the status can be checked before
  // anything arrives.
  await control('web3', { areBlocksHeld: true });
  // The signature gets through but its answer doesn't. The kit then gives a reason, as for a
  // failure, and the status alone shows that it has worked.
  await control('plan', { url: '/signature', loseAnswer: true });
  const sent = await press(send, await transfer('10'));
  expect(await statusOf(sent)).toEqual({ status: 'PENDING', isPaid: false });

  await control('plan', { url: '/signature', status: 400, body: { message: '{"text":"Not today."}' } });
  // Kept for both presses: the same input, gas included, within a minute makes `note` hand back
  // the transaction already prepared.
  const input = await transfer('7');
  const refused = await press(send, input);
  expect(refused.is === 'refused' && reasonOf(refused.error)).toBe('Not today.');
  const { data: log } = await axios.get<{ url: string }[]>(`${exchange}/sandbox/log`);
  const prepared = () => log.filter(({ url }) => url.endsWith('/ft/transfer')).length;
  const first = prepared();
  const again = await press(send, input);
  expect(prepared()).toBe(first);
  await control('web3', { areBlocksHeld: false });
  expect(await statusOf(again)).toEqual({ status: 'COMPLETED', isPaid: true });
  // 10 and 7 have each arrived once; a second transfer of the 7 would make it 24.
  expect((await friendsUsdc()) - before).toBe(17);
});

test('nobody waits for ever for a signature that never ends, and no second transaction is made beside it', async () => {
  // Replaced by the `resolve` of the promise below as soon as that is made, so the test decides
  // when the signing ends.
  let end = (_reason: string) => {};
  const signing = jest
    .spyOn(custodySession, 'signTransaction')
    .mockReturnValue(new Promise((resolve) => (end = resolve)));
  const ask = ((request) => sendWeb3(() => request)) as Ask;
  const slow = signedMove<Awaited<ReturnType<typeof transfer>>>({
    name: 'testSlow',
    what: ({ amount }) => `send ${amount}`,
    // Leaves out the gas, so a try at another fee still finds the earlier transaction.
    deedOf: ({ to, amount }) => [to, amount],
    prepare: async (input) => (await ask(postTokenTransferEVM(input))).data.data,
  });
  const input = await transfer('3');
  const made = await slow.note!(input, ask);
  // Switched on only after the real requests of `transfer` and `note`, and off again before the
  // next ones, so that just the wait for the signature runs on false time.
  jest.useFakeTimers();
  const outcome = moveMoney(slow.request(input, made) as () => Promise<Prepared>, jest.fn(), undefined);
  // Exactly the time after which `signInTime` gives up. It rejects without looking at the status,
  // hence the outcome is unknown and not refused.
  await jest.advanceTimersByTimeAsync(120_000);
  jest.useRealTimers();
  signing.mockRestore();
  expect(await outcome).toEqual({ is: 'unknown' });

  // The fee is another one by now.
  const again = { ...input, gas: input.gas && { ...input.gas, limit: 90_000 } };
  // The terms differ, so the earlier transaction isn't reused for being fresh. Its status still
  // says that it waits, but the kit hasn't ended, and so `note` returns it instead of making
  // another.
  expect(await slow.note!(again, ask)).toEqual(made);
  end('No connection');
  // Lets the `finally` in `signInTime` run, which takes the signature off the list. After that
  // nothing can sign the old transaction any more, and `note` prepares a new one.
  await new Promise((resolve) => setTimeout(resolve));
  expect(await slow.note!(again, ask)).not.toEqual(made);
});

// The answer has no `status`. `lookUp` must reject here, since undefined would mean "not signed"
// and invite a second try. Both readings of a status are tried.
test('a transaction that nobody says anything about may be signed', async () => {
  const silent = (async () => ({ data: { data: { transaction_id: '1', chain_type: 'evm' } } })) as unknown as Ask;
  const made = { vendor_transaction_id: '1', dovra_transaction_id: '1' };
  for (const move of [send, cancel]) await expect(move.lookUp!(made as never, silent, made)).rejects.toThrow();
});

test('what waits can be taken back, and then only its fee is gone; what is through cannot', async () => {
  const before = await friendsUsdc();
  const { walletID: wallet_id } = useW3WStore.getState().W3WID;
  // Returns a mixed pair: the vendor id of the cancellation, which is to be signed, and the id of
  // the first transaction, whose status tells whether that has worked. Blocks are held before
  // sending, or there might be nothing left to take back.
  const sendAndPrepareToCancel = async (amount: string) => {
    await control('web3', { areBlocksHeld: true });
    const sent = await press(send, await transfer(amount));
    if (sent.is !== 'done') throw new Error(sent.is);
    const { dovra_transaction_id } = sent.data;
    const which = { transaction_id: dovra_transaction_id, wallet_id };
    const { vendor_transaction_id } = (await sendWeb3(() => postCancellation(which))).data.data;
    return { sent, cancellation: { vendor_transaction_id, dovra_transaction_id } };
  };

  const { sent, cancellation } = await sendAndPrepareToCancel('50');
  expect(await statusOf(await press(cancel, cancellation))).toEqual({ status: 'CANCELLING', isPaid: false });
  await control('web3', { areBlocksHeld: false });
  expect(await statusOf(sent)).toEqual({ status: 'CANCELLED', isPaid: true });
  // The 50 never arrived, although the sender has paid a fee.
  expect(await friendsUsdc()).toBe(before);

  const late = await sendAndPrepareToCancel('1');
  // Lets the 1 go through before the cancellation is signed. Its status is then neither CANCELLING
  // nor CANCELLED, so `byCancellation` says "waits" at each look and the press ends as refused.
  await control('web3', { areBlocksHeld: false });
  const refused = await press(cancel, late.cancellation);
  expect(refused.is === 'refused' && isRefusedByNetwork(refused.error)).toBe(true);
  expect(refused.is === 'refused' && reasonOf(refused.error)).toContain('Another transaction of yours went first');
});

test('on Solana all of a coin goes, less its fee', async () => {
  const { walletID: wallet_id } = useW3WStore.getState().W3WID;
  const { owner: to } = await heldBy('budi@dovra.test', 'SOL', 'solana');
  const all = signedMove<{ to: string }>({
    name: 'testAll',
    what: () => 'send all',
    prepare: async ({ to }, ask) =>
      (await ask(postTokenTransferSolana({ to, amount: 'max', token_id: '201', wallet_id }))).data.data,
  });
  await press(all as unknown as typeof send, { to });
  await control('web3', { areBlocksHeld: false });
  // These are whole balances and not differences, so another test that moves SOL between the two
  // accounts would break them. The sender ends at 0 because the fee comes out of the amount sent.
  expect((await heldBy('budi@dovra.test', 'SOL', 'solana')).balance).toBe('1.999995');
  expect((await heldBy('sari@dovra.test', 'SOL', 'solana')).balance).toBe('0');
});

test('whoever has logged out and in again reads once that it was not signed', async () => {
  let end = (_reason: string) => {};
  const signing = jest
    .spyOn(custodySession, 'signTransaction')
    .mockReturnValue(new Promise((resolve) => (end = resolve)));
  const show = jest.spyOn(SnackbarService, 'show');
  const outcome = press(send, await transfer('4'));
  // The customer must leave while the signature is under way: `request` notes who is there just
  // before it calls the kit.
  await waitFor(() => expect(signing).toHaveBeenCalled());
  await forgetCustomer();
  end('No connection');
  await outcome;
  await waitFor(() => expect(show).toHaveBeenCalled());
  // A list of one also proves that it is said once. `request` shows its own message only to a
  // customer who has stayed, so a second entry would mean that both had spoken.
  expect(show.mock.calls.map(([{ description }]) => description)).toEqual([expect.stringMatching(/^Not carried out/)]);
  jest.restoreAllMocks();
});
