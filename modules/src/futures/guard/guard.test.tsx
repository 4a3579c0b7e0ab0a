/*
 * Presses a guarded button as customers in different states of verification, and checks which
 * message appears or that the action ran. Each visit signs in and renders the provider of the
 * futures record together with the hosts for sheets and snackbars, because the guard shows its
 * messages through those global services. Identity comes approved through context, while the
 * futures record is requested from the sandbox. The age rule is tested directly, without
 * rendering.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { KYCContext, unknownKYC } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { networkInit } from 'packages/network/networkInit';
import { defaultKVStore } from 'packages/storage';
import {
  BottomSheetService,
  BottomSheetServiceComponent,
  SnackbarService,
  SnackbarServiceComponent,
} from 'packages/tessel-ui';
import { Text } from 'react-native';
import { signIn } from '../../../../tools/jest/signIn';
import { PerpsKYCProvider } from '../kyc/PerpsKYCProvider';
import { K_STORAGE_PERPS_DEMO_COMPLETED } from '../kyc/storageKeys';
import { isOldEnough } from './age';
import { usePerpsGuardCallback } from './usePerpsGuardCallback';

const email = 'futures-guard@dovra.test';
/**
 * Tells the sandbox how to answer one url for this customer.
 */
const plan = (fields: object) => axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, { email, ...fields });
const trade = jest.fn();

const Trade = () => <Text onPress={usePerpsGuardCallback(trade)}>Trade</Text>;

async function visit(identity: object, futuresKyc?: object) {
  // These defaults pass the identity rule, so a case names only what differs: { id_type:
  // 'PASSPORT' } replaces the type and keeps the birth date.
  const data = { id_type: 'ktp', dob: '05-08-1990', ...identity };
  await signIn(email, { kyc: { status: 'approved', reason: '', data }, futuresKyc });
  const approved = { kyc_data: data, status: 'approved', reason: '' };
  // The client is new for each visit, so no record is left from the case before, and without
  // retries a failed request is reported straight away.
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <KYCContext value={{ ...unknownKYC, status: 'approved', data, ask: async () => approved }}>
        <PerpsKYCProvider>
          <Trade />
        </PerpsKYCProvider>
        <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
        <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
      </KYCContext>
    </QueryClientProvider>,
  );
}
const press = () => fireEvent.click(screen.getByText('Trade'));

beforeAll(() => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
});
beforeEach(() => {
  trade.mockReset();
  // The flag lives in storage that the tests share, so it would carry over from one to the next.
  defaultKVStore.delete(K_STORAGE_PERPS_DEMO_COMPLETED);
});
afterEach(cleanup);

// Two rows pin the order of the rules: a draft without practice still leads to the data sheet, and
// a passport stops even a customer with an approved futures status.
test.each([
  ['has never practiced', {}, undefined, false, 'Practice comes first'],
  ['has practiced', {}, undefined, true, 'Complete your data for futures'],
  ['has begun to give their data', {}, { status: 'drafted' }, false, 'Complete your data for futures'],
  ['waits for the exchange', {}, { status: 'pending' }, true, "We're checking your answers"],
  ['was rejected', {}, { status: 'rejected', verification_notes: 'Closed account' }, true, 'Closed account'],
  ['has a passport', { id_type: 'PASSPORT' }, { status: 'approved' }, true, "You can't trade futures"],
])('who %s is shown the next step', async (_, identity, futures, hasPracticed, text) => {
  defaultKVStore.set(K_STORAGE_PERPS_DEMO_COMPLETED, hasPracticed);
  await visit(identity, futures);
  press();
  await screen.findByText(text);
  // The sheet opens only after the record has been judged, so the action would not follow later.
  expect(trade).not.toHaveBeenCalled();
});

test('who may trade futures does so at once, and nobody is judged by a record that never came', async () => {
  // The first press meets this late failure and must not trade; the second is expected to get the
  // record and run the action exactly once.
  await plan({ url: 'kyc-futures/detail', status: 500, delay: 500 });
  await visit({}, { status: 'approved' });
  press();
  await screen.findByText("We couldn't check your verification for futures. Try again.");
  expect(trade).not.toHaveBeenCalled();
  press();
  await waitFor(() => expect(trade).toHaveBeenCalledTimes(1));
});

test('futures begin with the 21st birthday', () => {
  // The birth date is written day first, 5 August 2000: on 2021-08-04 one day is missing, on
  // 2021-08-05 the age is reached. A missing or unreadable date counts as old enough.
  const on = (day: string) => isOldEnough('05-08-2000', new Date(`${day}T00:00`));
  expect([on('2021-08-04'), on('2021-08-05'), isOldEnough(undefined), isOldEnough('soon')]).toEqual([
    false,
    true,
    true,
    true,
  ]);
});
