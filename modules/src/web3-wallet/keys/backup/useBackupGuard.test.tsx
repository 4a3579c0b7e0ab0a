/*
 * Drives useBackupGuard through one rendered button for each of three screens, with requests going
 * to the sandbox and Google Drive's sign-in mocked. Each test starts from a signed-in customer who
 * has a new wallet and no backup. The mocks func and onReject record which way the guard went;
 * their counts add up within a test, so the order of the presses matters.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { sendWeb3, useW3WStore, web3Request } from 'modules/web3-wallet/core/public';
import { ConfigInit } from 'packages/config';
import { AmplitudeExperimentContext } from 'packages/experiments/AmplitudeExperimentProvider';
import { RetailQueryKeys } from 'packages/network';
import { text } from 'packages/network/form';
import { networkInit } from 'packages/network/networkInit';
import { queryClient } from 'packages/network/query/queryClient';
import { googleDrive } from 'packages/platform/googleDrive';
import { BottomSheetService, BottomSheetServiceComponent, Button } from 'packages/tessel-ui';
import { Mutex } from 'packages/utils/Mutex';
import { signIn } from '../../../../../tools/jest/signIn';
import { useBackupGuard } from './useBackupGuard';

/**
 * W3WSwapScreen is left out on purpose of the second test: without an entry its guard is off. With
 * isBlocking true, func waits for the sheet; with false, func runs first and the sheet follows.
 */
const payload = { W3WReceiveScreen: { isBlocking: true }, W3WHomeScreen: { isBlocking: false } };
const variant = { value: 'on', payload };
const experiment = { fetch: async () => {}, variant: () => variant, all: () => ({}) };

const postWallet = () =>
  web3Request({
    url: '/v3/web3wallet/wallets',
    method: 'post',
    data: { name: 'Wati' },
    answer: { data: { id: text } },
  });

const func = jest.fn();
const onReject = jest.fn();

/**
 * The guard's promise is dropped here, so a press returns before the guard has settled. The tests
 * wait for the mocks or the sheet's text instead.
 */
function Guarded({ screen: name }: { screen: 'W3WReceiveScreen' | 'W3WHomeScreen' | 'W3WSwapScreen' }) {
  const { handleBackupGuard } = useBackupGuard(name);
  return <Button onPress={() => void handleBackupGuard({ func, onReject })}>{name}</Button>;
}

const press = async (text: string) => fireEvent.click(await screen.findByText(text));
const sheetHasGone = () => waitFor(() => expect(screen.queryByText('Back up your key first')).toBeNull());

const account = { email: 'sari@mail.example', accessToken: 'google sari@mail.example' };
const drive = { url: '/google/drive', status: 503 };
/**
 * Forgets the Drive backup in the store and sets the active queries under this key fetching again.
 * It doesn't wait for them: whoever needs the outcome calls hasLooked next, and whoever leaves
 * that out meets the guard in the middle of its check.
 */
const lookAgain = () =>
  act(() => {
    useW3WStore.getState().W3WID.setHasCloudBackup('gDrive', false);
    void queryClient.resetQueries({ queryKey: [RetailQueryKeys.WEB3WALLET_WALLET_LIST_QUERY_KEY] });
  });
/**
 * Counts the fetches of the whole client, not just those of the backup check.
 */
const hasLooked = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));

beforeEach(async () => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  // func and onReject live at module level, so calls from the test before would still be counted.
  jest.clearAllMocks();
  jest.spyOn(googleDrive, 'open').mockResolvedValue(account);
  jest.spyOn(googleDrive, 'currentEmail').mockResolvedValue(account.email);
  await signIn('wati@dovra.test', { kyc: { status: 'approved' } });
  const { data } = await sendWeb3(postWallet);
  useW3WStore.getState().W3WID.setWalletID(data.data.id);
  // Empties the Drive before the guards render, so that their first look finds no backup.
  await axios.put(`${process.env.SANDBOX_URL}/sandbox/google-files`, []);
  render(
    <QueryClientProvider client={queryClient}>
      <AmplitudeExperimentContext value={{ experiment, mutex: new Mutex() }}>
        <Guarded screen="W3WReceiveScreen" />
        <Guarded screen="W3WHomeScreen" />
        <Guarded screen="W3WSwapScreen" />
        <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
      </AmplitudeExperimentContext>
    </QueryClientProvider>,
  );
  // The store and the query client outlive a test, so the look is made afresh and waited for
  // before anything is pressed.
  lookAgain();
  await hasLooked();
});

test('what has to wait for a backup goes on after one, and only then', async () => {
  await press('W3WReceiveScreen');
  await press('Not now');
  await waitFor(() => expect(onReject).toHaveBeenCalledTimes(1));

  // Whatever takes the sheet's place has saved nothing.
  await press('W3WReceiveScreen');
  await screen.findByText('Back up your key first');
  // Another sheet settles the guard's own show call without onUploaded having run, so ask gives
  // false and onReject follows.
  act(() => void BottomSheetService.show({ renderContent: ({ close }) => <Button onPress={close}>Other</Button> }));
  await waitFor(() => expect(onReject).toHaveBeenCalledTimes(2));
  await press('Other');
  expect(func).not.toHaveBeenCalled();

  await press('W3WReceiveScreen');
  await press('Back up key');
  await screen.findByText('Your key is backed up');
  // The upload is done, but ask only resolves when its sheet closes, so func has to wait for
  // "Done".
  expect(func).not.toHaveBeenCalled();
  await press('Done');
  await waitFor(() => expect(func).toHaveBeenCalledTimes(1));

  await press('W3WReceiveScreen');
  // No waitFor is needed: with a backup saved, the guard calls func before its first await.
  expect(func).toHaveBeenCalledTimes(2);

  // Nobody has looked for the backup yet, as after a link that leads past the home.
  lookAgain();
  await press('W3WReceiveScreen');
  await waitFor(() => expect(func).toHaveBeenCalledTimes(3));

  // A Drive that doesn't answer has not said that there is none.
  await axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, drive);
  lookAgain();
  await hasLooked();
  // After a failed look the finding isn't 'missing', so the guard goes on without asking. onReject
  // stays at the two calls from above.
  await press('W3WReceiveScreen');
  await waitFor(() => expect(func).toHaveBeenCalledTimes(4));
  expect(onReject).toHaveBeenCalledTimes(2);
});

test('elsewhere the action runs at once, with the question above it or without', async () => {
  await press('W3WHomeScreen');
  // A screen that doesn't block calls func before the guard's first await, so the count is right
  // while the sheet is still to come.
  expect(func).toHaveBeenCalledTimes(1);
  await press('Not now');
  await sheetHasGone();
  await press('W3WSwapScreen');
  expect(func).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Back up your key first')).toBeNull();
  expect(onReject).not.toHaveBeenCalled();
});
