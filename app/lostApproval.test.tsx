/*
 * Checks what a customer with a rejected identity still sees of their money: balance, history and
 * Pro assets. `readAs` signs somebody in, plans the Pro answer and renders the three queries under
 * a fresh query client and a rejected KYC state; the tests then compare the result for somebody
 * who owns something with that for a newcomer.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useQueryUserBalanceTotal } from 'modules/coins/public';
import { useQueryAssets } from 'modules/pro/core/public';
import { useQueryTransactionHistory } from 'modules/records/public';
import { KYCContext, unknownKYC } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import type { ReactNode } from 'react';
import { signIn } from '../tools/jest/signIn';

/**
 * Rejected, but with the customer's data still there, as it is after an approval that was lost.
 */
const kyc = { status: 'rejected', reason: '', data: { full_name: 'Sari Lestari' } };

/**
 * Reduces three answers to plain values. A query without data yields `undefined` for its field, so
 * a pending state differs from an empty one (`0` or `[]`).
 */
function useMoney() {
  const [total, history, pro] = [useQueryUserBalanceTotal(), useQueryTransactionHistory(), useQueryAssets()];
  return { total: total.data?.toFixed(), deposits: history.data?.length, pro: pro.data && Object.keys(pro.data) };
}

const worth = { available: '900000000', total: '900000000' };
const asset = { balance: '0.5', available: '0.5', order: '0', notional: worth };

/** What somebody reads of their money on a new device, after the exchange has refused their identity. */
async function readAs(email: string, isOwner: boolean) {
  await signIn(email, { kyc, balances: isOwner ? { IDR: '2500000' } : {} });
  // Planned for both customers. The newcomer's empty Pro list therefore can't stem from this
  // answer, which holds BTC.
  await axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, {
    url: 'get-account-information',
    status: 200,
    body: { data: { assets: { BTC: asset } } },
  });
  // A new client for every reading keeps the first customer's answers from the second, and without
  // retries a failure shows at once.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  return renderHook(useMoney, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>
        <KYCContext value={{ ...unknownKYC, data: kyc.data, status: 'rejected', isLoading: false }}>
          {children}
        </KYCContext>
      </QueryClientProvider>
    ),
  }).result;
}

beforeAll(ConfigInit);

test('who is no longer approved keeps their money, its history and what is in Pro', async () => {
  const owner = await readAs('owner@dovra.test', true);
  // Nothing has been answered yet. `toEqual` passes over fields that are `undefined`, so all three
  // have to be without data here.
  expect(owner.current).toEqual({});
  await waitFor(() => expect(owner.current).toEqual({ total: '2500000', deposits: 1, pro: ['BTC'] }));
});

test('who never was has nothing to ask for', async () => {
  const newcomer = await readAs('newcomer@dovra.test', false);
  await waitFor(() => expect(newcomer.current).toEqual({ total: '0', deposits: 0, pro: [] }));
});
