/*
 * Runs the swap engine against a sandbox exchange over HTTP, with one wallet opened for the whole
 * run. Parameters come from a fresh quote through `agree`; they are then pressed through the real
 * `useSwap` hook or renewed through `renewAgreement`, and balances, outcomes or notices are
 * compared. Blocks, prices, clock and planned failures are steered through `control`. Nothing here
 * resets the exchange or the app's stores between tests, so a test can depend on what earlier ones
 * have left.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import {
  custodySession,
  postCancellation,
  sendWeb3,
  useW3WStore,
  type W3WToken,
} from 'modules/web3-wallet/core/public';
import { useAuthBoundStore } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { RequestPipeline } from 'packages/network/call/app';
import { networkInit } from 'packages/network/networkInit';
import { queryClient } from 'packages/network/query/queryClient';
import { forgetCustomer } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { openWeb3Wallet } from '../../../../../tools/jest/openWeb3Wallet';
import { getSwapTokens } from '../tokens/swapTokens';
import { renewAgreement } from './agreement';
import { useApprovalNotices } from './approvalWatch';
import { getMaxAmount } from './maxAmount';
import { gasChoiceOf, type SwapParams } from './moves';
import { quoteSwap } from './quotes';
import { useSwap } from './useSwap';

const exchange = process.env.SANDBOX_URL;
const control = (path: string, body: object) => axios.post(`${exchange}/sandbox/${path}`, body);

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <RequestPipeline />
    {children}
  </QueryClientProvider>
);

beforeAll(async () => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  // Looks for a permission every 300 ms up to 30 times, about 9 seconds in all, where the usual
  // 4000 ms and 10 times would take 40 and outlast the 20 seconds that the tests below wait.
  await control('experiments', {
    'web3-swap-approval-configuration': { value: 'on', payload: { interval: 300, numberOfCalls: 30 } },
  });
  await openWeb3Wallet('sari@dovra.test');
});

/**
 * Asks anew at each call, so balance and price are those of the moment. A search may bring other
 * tokens too, hence the exact comparison; a symbol that isn't listed comes back as undefined
 * despite the type.
 */
async function find(symbol: string, chain = 'ethereum_mainnet'): Promise<W3WToken> {
  const wallet_id = useW3WStore.getState().W3WID.walletID;
  const search = getSwapTokens({ blockchainId: chain, query: symbol, type: 'out', page: 1, wallet_id });
  const { tokens } = (await sendWeb3(() => search)).data.data;
  return tokens.find((token) => token.symbol === symbol)!;
}
const held = async (symbol: string, chain?: string) => Number((await find(symbol, chain)).balance);

/** What a page would have put together at this moment. */
async function agree(inSymbol: string, amount: string, outSymbol: string, chain?: string): Promise<SwapParams> {
  const [inToken, outToken] = [await find(inSymbol, chain), await find(outSymbol, chain)];
  const { blockchain } = inToken;
  // `quoteSwap` gives undefined for tokens of different chains. Both are looked up on the same one
  // here, so the assertion holds.
  const quotes = (await quoteSwap({ blockchain, inToken, outToken, amount, slippage: '3' }))!;
  const { swap } = quotes;
  // `approvalFee` is set just where the quote brought an approval, and it decides whether
  // `useSwap` signs a permission or the swap itself. A Solana quote brings its encoded transaction
  // and quote id in place of a gas choice.
  return {
    blockchain,
    inTokenToken: inToken,
    outTokenToken: outToken,
    inTokenAmount: amount,
    outTokenAmount: swap.out_token!.balance!,
    slippage: '3',
    level: 'medium',
    ...(quotes.type === 'evm'
      ? {
          swapFee: gasChoiceOf(quotes.swap.suggested_fees),
          approvalFee: quotes.approval && gasChoiceOf(quotes.approval.suggested_fees),
        }
      : { base64Transaction: quotes.swap.base_64_transaction, rawQuoteId: quotes.swap.raw_quote_id }),
  };
}

async function swap(params: SwapParams) {
  const { result } = renderHook(() => useSwap({ onMoved: () => {} }), { wrapper });
  // The watch settings come from an experiment query. A press before it has answered would watch a
  // permission at the usual, slower pace.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  return act(() => result.current.swap(params));
}

test.each([
  ['ETH', '0.01', 'LINK', 'ethereum_mainnet'],
  ['ETH', '0.01', 'USDC', 'optimism_mainnet'],
  ['SOL', '0.1', 'USDC', 'solana_mainnet'],
])('a coin buys a token: %s %s for %s on %s', async (coin, amount, token, chain) => {
  const params = await agree(coin, amount, token, chain);
  // `quoteEVM` skips the permission lookup for a native coin, and a Solana quote has no approval
  // at all.
  expect(params.approvalFee).toBeUndefined();
  const before = await held(token, chain);
  expect(await swap(params)).toMatchObject({ is: 'done' });
  // The balance is read after the blocks are let go, so that the swap is in it. One digit of
  // precision then allows a difference below 0.05.
  await control('web3', { areBlocksHeld: false });
  expect((await held(token, chain)) - before).toBeCloseTo(Number(params.outTokenAmount), 1);
});

test('on Solana just that is signed which the quote has shown, and only for a while', async () => {
  const params = await agree('SOL', '0.1', 'USDC', 'solana_mainnet');
  const before = await held('SOL', 'solana_mainnet');
  // The amount says 1 SOL, but the encoded transaction was quoted for 0.1. The balance falling by
  // 0.1 shows that the transaction counts and not the amount beside it.
  await swap({ ...params, inTokenAmount: '1' });
  await control('web3', { areBlocksHeld: false });
  expect(before - (await held('SOL', 'solana_mainnet'))).toBeCloseTo(0.1, 4);

  const late = await agree('SOL', '0.1', 'USDC', 'solana_mainnet');
  // The clock moves after the quote was taken, which makes the quote two minutes old at the press.
  // It is left, not refused.
  await control('clock', { minutes: 2 });
  expect(await swap(late)).toEqual({ is: 'left' });
});

test('a price on Solana that is asked for anew keeps to what was agreed to', async () => {
  // The market moves by itself, and a tenth of a percent counts here.
  const [sol, usdc] = [await find('SOL', 'solana_mainnet'), await find('USDC', 'solana_mainnet')];
  await control('prices', { SOL: Number(sol.price), USDC: Number(usdc.price) });
  const agreed = await agree('SOL', '0.1', 'USDC', 'solana_mainnet');
  const promised = Number(agreed.outTokenAmount);
  // The exchange's choice was 0.5 %, whatever it might have been.
  const half = { ...agreed, isManualSlippage: false, optimizedSlippage: '0.5' };
  // At an unchanged price the agreed 3 % stays as it is.
  expect(await renewAgreement(half)).toMatchObject({ slippage: '3' });
  // Promising 0.2 % more than the exchange now gives uses up 0.2 of the 0.5 % allowed. The
  // remaining 0.3 % becomes the slippage, marked as manual so that it is kept to.
  const better = { ...half, outTokenAmount: String(promised * 1.002) };
  const { slippage, isManualSlippage } = (await renewAgreement(better))!;
  expect(isManualSlippage).toBe(true);
  expect(Number(slippage)).toBeCloseTo(0.3, 1);
  // A shortfall of about 2 % is beyond the 0.5 % allowed, so there is nothing to renew.
  expect(await renewAgreement({ ...half, outTokenAmount: String(promised * 1.02) })).toBeUndefined();
  // The price still fits here; the agreed total fee of zero is what stops the renewal.
  expect(await renewAgreement({ ...half, totalFee: '0' })).toBeUndefined();
});

test('a fee that the network has left behind is no reason to wait, unless that was chosen', async () => {
  // Set before the quote, so that the agreed fee is one for a base fee of 10. The rise to 11 is
  // then borne with the agreed fee unchanged, while 20 is too much at medium level.
  await control('web3', { baseFee: '10' });
  const agreed = await agree('ETH', '0.01', 'LINK');
  await control('web3', { baseFee: '11' });
  expect(await renewAgreement(agreed)).toMatchObject({ swapFee: agreed.swapFee });
  await control('web3', { baseFee: '20' });
  expect(await renewAgreement(agreed)).toBeUndefined();
  // Whoever is ready to wait hears that it takes longer.
  expect(await renewAgreement({ ...agreed, level: 'low' })).toMatchObject({ isOutbid: true });
});

test('a swap takes as much gas as it needs by now, and asks again where that costs clearly more than was agreed to', async () => {
  const agreed = await agree('ETH', '0.01', 'LINK');
  const { fee, gasLimit } = agreed.swapFee!;
  // Pretends that the agreement was made with another gas limit, while the network's need stays at
  // `gasLimit`.
  const estimated = (share: number) => ({ ...agreed, swapFee: { fee, gasLimit: Math.round(gasLimit * share) } });
  // With 0.9 the need is about 1.11 times what was agreed to, which passes; with 3 the limit comes
  // down to the need. With 0.5 the cost would double, and the customer has to be asked again.
  expect((await renewAgreement(estimated(0.9)))?.swapFee).toEqual({ fee, gasLimit });
  expect((await renewAgreement(estimated(3)))?.swapFee).toEqual({ fee, gasLimit });
  expect(await renewAgreement(estimated(0.5))).toBeUndefined();
});

test('after a failed signature nothing is swapped at the price of before', async () => {
  // Counts the swaps prepared so far by the exchange's own log, which tells a new preparation from
  // a repeated signature.
  const prepared = async () => {
    const { data: log } = await axios.get<{ url: string }[]>(`${exchange}/sandbox/log`);
    return log.filter(({ url }) => url.endsWith('/transaction/evm/swap')).length;
  };
  const agreed = await agree('ETH', '0.01', 'LINK');
  await control('plan', { url: '/signature', status: 400, times: 2 });
  expect(await swap(agreed)).toMatchObject({ is: 'refused' });
  const first = await prepared();
  expect(await swap(agreed)).toMatchObject({ is: 'refused' });
  // The second press with the same parameters is refused without preparing another swap.
  expect(await prepared()).toBe(first);
  // A promise 0.1 % higher makes these different parameters, still well within the 3 % slippage,
  // so a new swap is prepared and signed.
  const better = { ...agreed, outTokenAmount: String(Number(agreed.outTokenAmount) * 1.001) };
  expect(await swap(better)).toMatchObject({ is: 'done' });
  expect(await prepared()).toBe(first + 1);
  await control('web3', { areBlocksHeld: false });
});

test('of the coin that pays the fee some is kept, and none of it where there is no such fee', async () => {
  // Gives the part of the balance that `getMaxAmount` holds back.
  const most = async (symbol: string, chain: string, other: string) => {
    const [inToken, outToken] = [await find(symbol, chain), await find(other, chain)];
    const balance = inToken.balance!;
    const pair = { blockchain: inToken.blockchain, inToken, outToken, slippage: '3' };
    return Number(balance) - Number(await getMaxAmount({ ...pair, balance }));
  };
  const kept = await most('ETH', 'ethereum_mainnet', 'LINK');
  // A range, since what is kept follows the network's fee at that moment.
  expect(kept).toBeGreaterThan(0.0005);
  expect(kept).toBeLessThan(0.01);
  expect(await most('SOL', 'solana_mainnet', 'USDC')).toBe(0);
});

/**
 * Goes from the token to the transaction marked for it, and from there to its notice; undefined
 * once the mark is gone.
 */
const noticeOf = ({ inTokenToken: { id } }: SwapParams) =>
  useApprovalNotices.getState()[useW3WStore.getState().Swap.getTxSwapInProgress(id) ?? '']?.is;

test('the swap follows its permission, each its own, and none at a worse price', async () => {
  await control('till', { email: 'sari@dovra.test', network: 'ethereum', currency: 'USDT', amount: '100' });
  const [first, second] = [await agree('USDC', '50', 'LINK'), await agree('USDT', '40', 'KOPI')];
  const before = [await held('LINK'), await held('KOPI')];
  for (const params of [first, second]) {
    expect(params.approvalFee).toBeDefined();
    // Done means here that the permission is signed. The swap is still to come, which is why the
    // notice says waiting.
    expect(await swap(params)).toMatchObject({ is: 'done' });
    expect(noticeOf(params)).toBe('waiting');
  }
  await control('web3', { areBlocksHeld: false });
  // Expects exactly two notices, which holds as long as no earlier test has asked for a
  // permission.
  await waitFor(
    () => expect(Object.values(useApprovalNotices.getState()).map(({ is }) => is)).toEqual(['over', 'over']),
    {
      timeout: 20_000,
    },
  );
  // The swaps were sent after their permissions went through, so blocks are let go once more
  // before the balances are read.
  await control('web3', { areBlocksHeld: false });
  expect((await held('LINK')) - before[0]!).toBeCloseTo(Number(first.outTokenAmount), 1);
  // A slippage of 3 % leaves at least 97 % of the quoted amount.
  expect((await held('KOPI')) - before[1]!).toBeGreaterThan(0.97 * Number(second.outTokenAmount));

  // Used up, so the next one needs another.
  const third = await agree('USDC', '50', 'LINK');
  await control('web3', { areBlocksHeld: true });
  expect(await swap(third)).toMatchObject({ is: 'done' });
  const { getTxSwapInProgress } = useW3WStore.getState().Swap;
  // Kept now, because the USDT swap below puts its own permission in `txSwapApprovalInProgress`.
  const permission = getTxSwapInProgress(third.inTokenToken.id);
  await swap(await agree('USDT', '40', 'KOPI'));
  // Must come before the blocks are let go: once the permission is through, the swap would follow
  // at the old price. KOPI's price is left alone, so that swap can go on.
  await control('web3', { poolPrices: { LINK: 1.1 } });
  await control('web3', { areBlocksHeld: false });
  await waitFor(() => expect(Object.values(useApprovalNotices.getState()).map(({ is }) => is)).toContain('changed'), {
    timeout: 20_000,
  });
  expect(getTxSwapInProgress(third.inTokenToken.id)).toBeUndefined();
  // Whatever else was under way, the customer sees what has become of it.
  expect(useW3WStore.getState().Swap.txSwapApprovalInProgress?.transactionId).toBe(permission);
  // The other one's swap follows by itself, and a press at that moment would be left.
  const isWaiting = () => Object.values(useApprovalNotices.getState()).some(({ is }) => is === 'waiting');
  await waitFor(() => expect(isWaiting()).toBe(false), { timeout: 20_000 });
}, 60_000);

test('a permission that its customer takes back ends without a reproach', async () => {
  const params = await agree('USDC', '60', 'LINK');
  await control('web3', { areBlocksHeld: true });
  await swap(params);
  const { Swap, W3WID } = useW3WStore.getState();
  // Until the swap itself begins, the token's mark names the permission.
  const transaction_id = Swap.getTxSwapInProgress(params.inTokenToken.id)!;
  const which = { transaction_id, wallet_id: W3WID.walletID };
  // Taking back is a transaction of its own, which the exchange prepares and the wallet has to
  // sign.
  const { vendor_transaction_id } = (await sendWeb3(() => postCancellation(which))).data.data;
  expect(await custodySession.signTransaction(vendor_transaction_id)).toBeUndefined();
  await control('web3', { areBlocksHeld: false });
  await waitFor(() => expect(useApprovalNotices.getState()[transaction_id]?.is).toBe('over'), { timeout: 20_000 });
}, 30_000);

test('whoever logs out while a permission is awaited reads that nothing was swapped when they are back', async () => {
  const show = jest.spyOn(SnackbarService, 'show');
  const params = await agree('USDC', '60', 'LINK');
  await control('web3', { areBlocksHeld: true });
  await swap(params);
  const before = await held('LINK');
  // Read before logging out, since the same user and token are put back below for the same
  // customer to return.
  const { auth, jwt } = useAuthBoundStore.getState();
  await forgetCustomer();
  auth.setUser(undefined);
  jwt.setJwt('');
  // Lets the permission go through while nobody is logged in.
  await control('web3', { areBlocksHeld: false });
  jwt.setJwt(jwt.jwt);
  auth.setUser(auth.user);
  await waitFor(
    () => expect(show).toHaveBeenCalledWith(expect.objectContaining({ description: expect.stringMatching(/USDC/) })),
    { timeout: 20_000 },
  );
  await openWeb3Wallet('sari@dovra.test');
  // The permission went through, yet an unchanged LINK balance shows that no swap followed it.
  expect(await held('LINK')).toBeCloseTo(before, 5);
}, 30_000);
