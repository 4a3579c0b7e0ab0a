/*
 * Covers how a stake or unstake whose answer was lost is recognised in the wallet history. The
 * first test calls the `lookUp` of both moves directly with made-up records. The second runs the
 * unstake hook against the sandbox: the request is answered with 502, and the new history record
 * has to supply the outcome.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import type { Ask } from 'packages/network';
import { TrackingContext } from 'packages/tracking';
import type { ReactNode } from 'react';
import { signIn } from '../../../tools/jest/signIn';
import { transaction } from '../../../tools/jest/transaction';
import { stake, unstake, useMutateUnstake } from './moves';

const email = 'unstake@dovra.test';
/**
 * `answer` is spread last, so a plan may replace the status 200, as the 502 below does.
 */
const plan = (url: string, answer: object) =>
  axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, { url, email, status: 200, ...answer });

/** In hundredths of a DVQ. */
const recordOf = (transaction_id: string, total_amount: string, fee_amount = '0', decimal_point = 2) =>
  transaction({
    transaction_id,
    currency_metadata: [{ currency: 'DVQ', currencySymbol: 'DVQ', decimal_point }],
    transaction_amount: { currency: 'DVQ', total_amount, fee_amount },
  });
type HistoryRecord = ReturnType<typeof recordOf>;
const history = (...payload: HistoryRecord[]) => plan('/v1/wallet/history/list', { body: { payload } });
const old = recordOf('old', '10000');

test('after a lost answer only a new record of the same amount tells that coins have moved', async () => {
  let finalAmount: string | undefined;
  // The last argument names the record known beforehand: `old` has the right amount of 100.00 and
  // still must not count.
  const foundOf = async (amount: string, move: typeof stake | typeof unstake, ...payload: HistoryRecord[]) => {
    const ask = (async () => ({ data: { payload } })) as unknown as Ask;
    return Boolean(await move.lookUp!({ currencyGroup: 'DVQ', amount, duration: 0, finalAmount }, ask, ['old']));
  };
  const found = foundOf.bind(null, '100');
  // 100.01, a hundredth beside the amount asked for.
  const other = recordOf('other', '10001');
  expect(await found(stake, old, other)).toBe(false);
  expect(await found(stake, old, other, recordOf('same', '10000'))).toBe(true);
  // The record of an unstake counts what arrives, and apart from that the fee.
  expect(await found(unstake, recordOf('other', '8000', '1000'))).toBe(false);
  // 80.00 arrived and 20.00 was the fee, together the 100 taken out; above, 80.00 and 10.00 make
  // only 90.
  expect(await found(unstake, recordOf('same', '8000', '2000'))).toBe(true);
  // Where it says nothing of a fee, what was calculated to arrive tells it.
  finalAmount = '80';
  expect(await found(unstake, recordOf('other', '8001'))).toBe(false);
  expect(await found(unstake, recordOf('same', '8000'))).toBe(true);
  // A hundredth of an amount has more decimals than screens show.
  const fine = recordOf('fine', '1222222122', '12345678', 10);
  // With ten decimals, 0.1222222122 arrived and 0.0012345678 was the fee, which is exactly
  // 0.12345678.
  expect(await foundOf('0.12345678', unstake, fine)).toBe(true);
  expect(await foundOf('0.12345679', unstake, fine)).toBe(false);
});

test('an unstake whose answer is lost is found in the history, and counted once', async () => {
  ConfigInit();
  await signIn(email);
  await axios.post(`${process.env.SANDBOX_URL}/sandbox/prices`, { DVQ: 850 });
  const revenue = jest.fn();
  const tracking = { revenue, logEvent: jest.fn(), setUser: jest.fn(), setUserProperties: jest.fn() };
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <TrackingContext value={tracking}>{children}</TrackingContext>
    </QueryClientProvider>
  );
  const { result } = renderHook(() => useMutateUnstake('DVQ'), { wrapper });
  // The price has to be there before the press, since revenue is counted as 0 without a ticker.
  await waitFor(() => expect(client.isFetching()).toBe(0));

  // The history is planned twice, first with the old record alone and then with the new one beside
  // it, so that only `new` can be the unstake.
  await history(old);
  await plan('/v2/staking/DVQ/unstake', { status: 502 });
  await history(recordOf('new', '9800', '200'), old);
  const [outcome, second] = await act(() =>
    Promise.all(
      [1, 2].map(() => result.current.press({ currencyGroup: 'DVQ', amount: '100', duration: 7, finalAmount: '98' })),
    ),
  );
  expect(outcome).toEqual({ is: 'done', data: { payload: { transaction_id: 'new' } } });
  expect(second).toEqual({ is: 'left' });
  // Two presses at once leave a single entry, worth 100 × 850 = 85000.
  expect(revenue.mock.calls).toEqual([
    [{ amount: '100', productId: 'DVQ', properties: { type: 'Unstake', duration: 7, amountAppsFlyer: '85000' } }],
  ]);
});
