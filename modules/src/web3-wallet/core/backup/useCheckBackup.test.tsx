/*
 * Takes one customer through what a look into the cloud can find, in a single test against a
 * sandbox. Each step changes the account, the files or the cloud's answer, lets the same mounted
 * hooks look again, and checks the finding, mostly along with the remembered flag. The steps build
 * on each other: the backup saved in the middle is what the later failure must not wipe out.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import { networkInit } from 'packages/network/networkInit';
import { queryClient } from 'packages/network/query/queryClient';
import { openStore } from 'packages/platform/keyValueStore';
import { signIn } from '../../../../../tools/jest/signIn';
import { custodySession } from '../session/custodySession';
import { sendWeb3, web3Request } from '../session/requests';
import { useW3WStore } from '../useW3WStore';
import { saveBackup } from './backup';
import { CloudService, cloudStorage } from './cloudStorage';
import { useCheckBackup, useHasBackup } from './useCheckBackup';

const exchange = process.env.SANDBOX_URL;
const google = openStore({ id: 'google-account' });
const connect = (email = 'sari@mail.example') =>
  google.set('account', JSON.stringify({ email, accessToken: `google ${email}` }));

test('only a cloud that has answered says that there is no backup', async () => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await signIn('sari@dovra.test', { kyc: { status: 'approved' } });
  await sendWeb3(() =>
    web3Request({ url: '/v3/web3wallet/wallets', method: 'post', data: { name: 'Sari' }, answer: {} }),
  );
  await custodySession.generateKeys();
  useW3WStore.getState().W3WID.setWalletID('wallet-1');

  const { result } = renderHook(() => ({ check: useCheckBackup(), hasBackup: useHasBackup() }), {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await waitFor(() => expect(result.current.check.data).toBe('disconnected'));

  connect();
  // The query's data never goes stale, so only an explicit refetch asks the cloud again.
  const lookAgain = () => act(() => result.current.check.refetch());
  await lookAgain();
  expect(result.current).toMatchObject({ check: { data: 'missing' }, hasBackup: false });

  const folder = await cloudStorage(CloudService.gDrive).requestSession();
  await saveBackup(folder, { userId: 'sari@dovra.test', walletId: 'wallet-1' });
  await lookAgain();
  expect(result.current).toMatchObject({ check: { data: 'saved' }, hasBackup: true });

  await axios.post(`${exchange}/sandbox/plan`, { url: '/google/drive', status: 503 });
  // The look rejects before it reaches setHasCloudBackup, so both the last finding and the flag
  // stay.
  expect((await lookAgain()).isError).toBe(true);
  expect(result.current).toMatchObject({ check: { data: 'saved' }, hasBackup: true });

  await axios.put(`${exchange}/sandbox/google-files`, []);
  await lookAgain();
  // This time the cloud has answered, with no files, and that may turn the flag back to false.
  expect(result.current).toMatchObject({ check: { data: 'missing' }, hasBackup: false });

  // Whoever used this phone before may have left their account.
  connect('family@mail.example');
  // The latest record still names the first account, so the look stops at the comparison of
  // emails.
  await lookAgain();
  expect(result.current.check.data).toBe('disconnected');
});
