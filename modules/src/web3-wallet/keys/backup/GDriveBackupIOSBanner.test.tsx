/*
 * Follows the Google Drive offer on an iPhone from the days when it must not appear to a backup
 * that succeeds on the second try. The wallet comes from a real request through the app's network
 * code, and only the opening of Google Drive is replaced, first by a cancelled sign-in and then by
 * an account.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import {
  K_STORAGE_WEB3_WALLET_CREATED_DATE,
  sendWeb3,
  useW3WStore,
  web3Request,
} from 'modules/web3-wallet/core/public';
import { ConfigInit } from 'packages/config';
import { text } from 'packages/network/form';
import { networkInit } from 'packages/network/networkInit';
import { googleDrive } from 'packages/platform/googleDrive';
import { defaultKVStore } from 'packages/storage';
import { SnackbarService, SnackbarServiceComponent } from 'packages/tessel-ui';
import { signIn } from '../../../../../tools/jest/signIn';
import { GDriveBackupIOSBanner } from './GDriveBackupIOSBanner';

// An iPhone is told by its iCloud.
jest.mock('packages/platform/iCloud', () => ({ iCloud: {} }));

const OFFER = 'Back up in Google Drive, too';
const HOUR_MS = 3_600_000;

/**
 * Clears the date first, so that leaving out the hours means no wallet was made here, whatever an
 * earlier call stored. The snackbar is mounted too, as the failure and its retry button appear
 * there.
 */
function openHome(hoursAgo?: number) {
  defaultKVStore.delete(K_STORAGE_WEB3_WALLET_CREATED_DATE);
  if (hoursAgo !== undefined) {
    const created = new Date(Date.now() - hoursAgo * HOUR_MS).toISOString();
    defaultKVStore.set(K_STORAGE_WEB3_WALLET_CREATED_DATE, created);
  }
  return render(
    <>
      <GDriveBackupIOSBanner />
      <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
    </>,
  );
}

const postWallet = () =>
  web3Request({ url: '/v3/web3wallet/wallets', method: 'post', data: { name: 'Ana' }, answer: { data: { id: text } } });

test('a second backup is offered for a day to whoever has made the wallet here, until there is one', async () => {
  // No date, and 25 hours, which is 90,000,000 ms against a day of 86,400,000: both stay silent.
  for (const hoursAgo of [undefined, 25]) {
    const { unmount } = openHome(hoursAgo);
    expect(screen.queryByText(OFFER)).toBeNull();
    unmount();
  }

  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await signIn('ana@dovra.test', { kyc: { status: 'approved' } });
  const { data } = await sendWeb3(postWallet);
  // The banner is given no wallet, so the id has to be in the store before the upload starts.
  useW3WStore.getState().W3WID.setWalletID(data.data.id);
  openHome(2);
  const google = jest.spyOn(googleDrive, 'open');
  // Holds for one call only, so the retry below meets the next answer.
  google.mockRejectedValueOnce({ code: 'signInCanceled' });
  fireEvent.click(screen.getByText('Back up key'));
  await screen.findByText('Nothing was saved in Google Drive. Your backup in iCloud stays as it is.');
  expect(screen.getByText(OFFER)).toBeTruthy();

  // Must be queued before the click, because the retry opens Google Drive again.
  google.mockResolvedValueOnce({ email: 'sari@mail.example', accessToken: 'google sari@mail.example' });
  fireEvent.click(screen.getByText('Try again'));
  await waitFor(() => expect(screen.queryByText(OFFER)).toBeNull());
  // Only the Google Drive flag is set; the upload leaves the iCloud one as it was.
  expect(useW3WStore.getState().W3WID).toMatchObject({ hasGDriveBackup: true, hasICloudBackup: false });
});
