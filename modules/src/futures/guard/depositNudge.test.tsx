/*
 * Runs the deposit nudge hook inside a small component for customers signed in to the sandbox, and
 * reads its answer from the text on screen. Each visit forgets the last customer, signs in a new
 * one and fills both wallet stores before rendering. Verification is fixed as approved through
 * context, so balances, past trades and the stored flag decide the outcome.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN, useLoginPro, usePerpsStore, useProStore } from 'modules/pro/core/public';
import { ConfigInit } from 'packages/config';
import { networkInit } from 'packages/network/networkInit';
import { defaultKVStore, forgetCustomer } from 'packages/storage';
import { bn } from 'packages/utils/bn';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { signIn } from '../../../../tools/jest/signIn';
import { PerpsKYCContext } from '../kyc/usePerpsKYC';
import { usePerpsDepositNudge } from './usePerpsDepositNudge';

const exchange = `${process.env.SANDBOX_URL}/sandbox`;
/**
 * The cast to never fits any type, so the status alone is enough here; the hook reads no other
 * field of perpsData.
 */
const perpsKYC = {
  perpsData: { status: 'approved' } as never,
  record: { data: undefined, isError: false },
  ask: async () => undefined,
};

function Invitation() {
  const { ensureLogin } = useLoginPro();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => void ensureLogin(() => {}), []);
  const isLoggedIn = usePerpsStore(({ auth }) => auth.isLoggedInPerps);
  const isDue = usePerpsDepositNudge({ checkSpotBalance: true, checkTradeHistory: true, shouldShowOnlyOnce: true });
  // "Not there yet" keeps a customer whose futures login is still under way apart from one who
  // isn't due, so a test can wait for a real negative.
  return <Text>{isDue ? 'Bring money' : isLoggedIn ? 'Nothing to say' : 'Not there yet'}</Text>;
}

const client = new QueryClient();

async function visit({ futures = '0', spot = 1, pastDays = 0 }) {
  await forgetCustomer();
  // One client serves all visits, and would otherwise still hold the trade history fetched for the
  // customer before.
  client.clear();
  const email = `nudge-${Date.now()}@dovra.test`;
  await signIn(email, { kyc: { status: 'approved' }, futuresKyc: { status: 'approved' } });
  if (pastDays) await axios.post(`${exchange}/futures-records`, { email, pastTrades: { days: pastDays } });
  usePerpsStore.getState().wallet.setPerpsWallet([{ asset: 'USDT', wallet_balance: futures }]);
  useProStore.getState().walletValue.setWalletValue({ totalWalletValue: bn(spot), availableWalletValue: bn(spot) });
  return render(
    <QueryClientProvider client={client}>
      <PerpsKYCContext value={perpsKYC}>
        <Invitation />
      </PerpsKYCContext>
    </QueryClientProvider>,
  );
}

beforeAll(() => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
});

test('whoever may trade futures, and has money beside them only, is invited to bring some, once', async () => {
  await visit({});
  await screen.findByText('Bring money');
  // The hook only reads this flag, and writing it causes no render. The balance therefore goes
  // from 0 to 1 and back to 0: after the last step the wallet is empty again, and the flag alone
  // holds the invitation back.
  defaultKVStore.set(K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN, true);
  act(() => usePerpsStore.getState().wallet.setPerpsWallet([{ asset: 'USDT', wallet_balance: '1' }]));
  act(() => usePerpsStore.getState().wallet.setPerpsWallet([{ asset: 'USDT', wallet_balance: '0' }]));
  await screen.findByText('Nothing to say');
});

test.each([
  ['has something in futures', { futures: '0.00000001' }],
  ['has nothing to bring', { spot: 0 }],
  ['has traded futures lately', { pastDays: 1 }],
])('whoever %s is left alone', async (_, customer) => {
  await visit(customer);
  await screen.findByText('Nothing to say');
  // Until it is known what they have traded.
  await waitFor(() => expect(client.isFetching()).toBe(0));
  // Asked a second time because the hook also says no while the trades are unknown; a wrong
  // invitation could appear only once the fetch is over.
  screen.getByText('Nothing to say');
});
