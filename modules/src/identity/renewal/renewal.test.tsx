/*
 * Checks the renewal through a small home screen that uses the weekly prompt and the permission
 * check together. openHome puts the rule both into the auth store and into the query cache,
 * because useRenewalRule prefers the fetched record to the stored user. Navigation is replaced by
 * a spy, so the way on ends at the name of the screen that would open. Time is set by writing the
 * stored timestamp, not by a fake clock.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useAuthBoundStore } from 'packages/auth';
import {
  K_STORAGE_KYC_IDENTITY_FORM_DATA,
  K_STORAGE_KYC_IDENTITY_TYPE_DATA,
  K_STORAGE_KYC_RENEWAL_TIMESTAMP,
} from 'packages/auth/user';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { networkInit } from 'packages/network/networkInit';
import { defaultKVStore, encryptedKVStore, Storage } from 'packages/storage';
import { BottomSheetService, BottomSheetServiceComponent } from 'packages/tessel-ui';
import { Text } from 'react-native';
import { signIn } from '../../../../tools/jest/signIn';
import { useEKYCRenewal } from './useEKYCRenewal';
import { useEKYCRenewalPrompt } from './useEKYCRenewalPrompt';

/**
 * Resolves without going anywhere, so Home stays mounted.
 */
const navigate = jest.spyOn(navigationService, 'navigate').mockResolvedValue(undefined);
const { Navigator, Screen } = createNativeStackNavigator();
const opened = jest.fn();

function Home() {
  useEKYCRenewalPrompt();
  const { isPermissionGranted, needRenewal } = useEKYCRenewal();
  // When isPermissionGranted refuses, it opens the sheet itself, so opened is called for a granted
  // permission only.
  const start = (permission: 'trade' | 'send') => () => isPermissionGranted(permission) && opened(permission);
  return (
    <>
      <Text>{needRenewal ? 'Outdated' : 'Up to date'}</Text>
      <Text onPress={start('trade')}>Trade</Text>
      <Text onPress={start('send')}>Send</Text>
    </>
  );
}

/** Opens the home of a customer from whom the exchange wants fresh data. */
async function openHome(rule: object) {
  const kyc_data = { full_name: 'Sari Lestari', dob: '05-08-1990', additional_rule: { renewal_rule: rule } };
  const { auth } = useAuthBoundStore.getState();
  auth.setUser({ ...auth.user!, kyc_data });
  // The infinite staleTime keeps the seeded record from being fetched again on mount, unless a
  // query sets its own.
  const client = new QueryClient({
    defaultOptions: { queries: { retry: false, staleTime: Number.POSITIVE_INFINITY } },
  });
  // auth was read before setUser, so kyc_data is added here once more.
  client.setQueryData(['device_user'], auth.user && { ...auth.user, kyc_data });
  render(
    <QueryClientProvider client={client}>
      <NavigationContainer>
        <Navigator screenOptions={{ headerShown: false }}>
          <Screen name="Home" component={Home} />
        </Navigator>
      </NavigationContainer>
      <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
    </QueryClientProvider>,
  );
  // 'Outdated' stands there once scopes is not empty, so the tests go on only after the rule has
  // taken effect. A rule without scopes would fail here.
  await screen.findByText('Outdated');
}

beforeAll(async () => {
  // Updates come from timers and promises outside act; with the flag off React does not warn about
  // them.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  Object.defineProperty(document, 'visibilityState', { value: 'visible' });
  Storage.setKVStore(defaultKVStore);
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
  await signIn('renewal@dovra.test');
});
// Storage has to be empty: navigateToEKYCRenewal keeps a draft that is already there, and a
// leftover timestamp would silence the prompt.
beforeEach(() => {
  cleanup();
  defaultKVStore.clearAll();
  encryptedKVStore.clearAll();
  navigate.mockClear();
});

test('old identity data block what the exchange says, and the way on begins with what it knows', async () => {
  // The home itself has asked a short while ago.
  const askedAt = new Date(Date.now() - 1000).toISOString();
  // One second is well within the seven days, so the prompt stays shut and the sheet below can
  // only come from the refused 'Send'.
  defaultKVStore.set(K_STORAGE_KYC_RENEWAL_TIMESTAMP, askedAt);
  await openHome({ scopes: ['ktp'], block_permissions: ['send'] });
  fireEvent.click(screen.getByText('Trade'));
  expect(opened.mock.calls).toEqual([['trade']]);
  fireEvent.click(screen.getByText('Send'));
  fireEvent.click(await screen.findByText('Update now'));
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('EKYCKTPReuploadIntroScreen'));
  expect(opened.mock.calls).toEqual([['trade']]);
  // The record has no id_type, so it does not count as a passport and the type becomes 'KTP'.
  expect(defaultKVStore.getString(K_STORAGE_KYC_IDENTITY_TYPE_DATA)).toBe('KTP');
  // full_name of the record has become fullname in the draft.
  expect(JSON.parse(encryptedKVStore.getString(K_STORAGE_KYC_IDENTITY_FORM_DATA)!)).toMatchObject({
    fullname: 'Sari Lestari',
    dob: '05-08-1990',
  });
  // Whoever is blocked is told each time.
  expect(defaultKVStore.getString(K_STORAGE_KYC_RENEWAL_TIMESTAMP)).toBe(askedAt);
});

test('the home asks once a week', async () => {
  const HOUR_MS = 3_600_000;
  const asks = async (hoursAgo?: number) => {
    if (hoursAgo !== undefined) {
      defaultKVStore.set(K_STORAGE_KYC_RENEWAL_TIMESTAMP, new Date(Date.now() - hoursAgo * HOUR_MS).toISOString());
    }
    await openHome({ scopes: ['address'] });
    // A sheet that must not appear leaves nothing to wait for, so the prompt gets a fixed 1.5
    // seconds before the look.
    await new Promise((resolve) => setTimeout(resolve, 1500));
    return screen.queryByText('Time to update your data') !== null;
  };
  // The limit is 7 * 24 = 168 hours: 167 is still within it, 169 is past it.
  expect(await asks(7 * 24 - 1)).toBe(false);
  cleanup();
  expect(await asks(7 * 24 + 1)).toBe(true);
  fireEvent.click(screen.getByText('Not now'));
  await waitFor(() => {
    // The stamp was 169 hours old, so one younger than an hour proves that putting it off wrote a
    // new one.
    const putOffAt = Date.parse(defaultKVStore.getString(K_STORAGE_KYC_RENEWAL_TIMESTAMP)!);
    expect(Date.now() - putOffAt).toBeLessThan(HOUR_MS);
  });
});
