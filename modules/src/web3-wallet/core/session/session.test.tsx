/*
 * Runs the wallet's session code against a sandbox exchange over HTTP, with the request pipeline
 * mounted once for all tests. Each test signs in a customer of its own, then ends web3 sessions or
 * plans failures through the sandbox's own endpoints. The token store and the sandbox's log
 * outlive a single test.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import { RequestPipeline } from 'packages/network/call/app';
import { text } from 'packages/network/form';
import { networkInit } from 'packages/network/networkInit';
import { queryClient } from 'packages/network/query/queryClient';
import { forgetCustomer } from 'packages/storage/customer';
import { SnackbarService } from 'packages/tessel-ui';
import { signIn } from '../../../../../tools/jest/signIn';
import { useW3WStore } from '../useW3WStore';
import { custodySession } from './custodySession';
import { sendWeb3, web3Request } from './requests';

const exchange = process.env.SANDBOX_URL;
const approved = { kyc: { status: 'approved' } };

beforeAll(() => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  render(
    <QueryClientProvider client={queryClient}>
      <RequestPipeline />
    </QueryClientProvider>,
  );
});

const clouds = () =>
  web3Request({ url: '/v3/web3wallet/cloud-storage', answer: { data: { cloud_storages: [{ email: text }] } } });

const renewals = async () => {
  const { data: log } = await axios.get<{ url: string; status: number }[]>(`${exchange}/sandbox/log`);
  // Counts renewals whatever their status. The log may hold earlier ones, so compare two counts.
  return log.filter(({ url }) => url.endsWith('/web3wallet/auth')).length;
};

test('a session that has ended is renewed once for all who ask, and their requests go out again', async () => {
  await signIn('ana@dovra.test', approved);
  await expect(custodySession.getWallets()).resolves.toEqual([]);
  const before = await renewals();

  await axios.post(`${exchange}/sandbox/web3`);
  // All three carry the same old token. The first refusal starts a renewal; the others wait for it
  // or, when later, find a newer token in the store.
  await Promise.all([1, 2, 3].map(() => sendWeb3(clouds)));
  expect((await renewals()) - before).toBe(1);
});

test('a failure is no answer, is tried again, and the next customer has a session of their own', async () => {
  await signIn('beno@dovra.test', approved);
  await axios.post(`${exchange}/sandbox/plan`, { url: '/custody/keys', status: 503 });
  await expect(custodySession.needRecovery()).rejects.toThrow();
  // The failed log-in was dropped from the customer's session, so this call starts another.
  await expect(custodySession.needRecovery()).resolves.toBe(false);
  const { W3WJwt: token } = useW3WStore.getState().W3WJwt;

  await forgetCustomer();
  await signIn('caca@dovra.test', approved);
  const signed = custodySession.signTransaction('nobody-knows-it');
  // The message isn't JSON, so `textOf` falls back to code and message; the promise resolves with
  // that reason instead of rejecting.
  await expect(signed).resolves.toBe('code: 404, message: No such transaction');
  expect(useW3WStore.getState().W3WJwt.W3WJwt).not.toBe(token);
});

test('a session that can’t be renewed is told to whoever has pressed, and to nobody for a quiet look', async () => {
  await signIn('dodi@dovra.test', approved);
  await sendWeb3(clouds);
  const show = jest.fn();
  void SnackbarService.setSnackbar({ show, close: () => {}, coverPage: () => {} });
  const breaks = async (times: number) => {
    await axios.post(`${exchange}/sandbox/web3`);
    await axios.post(`${exchange}/sandbox/plan`, { url: '/v3/web3wallet/auth', status: 500, times });
  };
  await breaks(1);
  await expect(custodySession.getWallets()).rejects.toThrow();
  expect(show).not.toHaveBeenCalled();
  await breaks(2);
  // If the quiet renewal fails first, `clouds` asks again aloud and meets the second failure: two
  // failures, one snackbar.
  await Promise.allSettled([custodySession.getWallets(), sendWeb3(clouds)]);
  expect(show).toHaveBeenCalledTimes(1);
});
