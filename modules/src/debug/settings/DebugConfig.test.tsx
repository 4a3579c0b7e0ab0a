/*
 * Drives an environment switch from filled stores to the state that the next start will find. The
 * one test seeds the plain and the encrypted store, a signed-in user, the query cache and a PIN,
 * then presses the button on the rendered screen and checks what is left. It goes on to write
 * after the switch, since late writes must not bring the old environment back.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Auth, useAuthBoundStore } from 'packages/auth';
import { getPin, storePin } from 'packages/auth/credentials';
import { ConfigInit } from 'packages/config';
import { queryClient } from 'packages/network/query/queryClient';
import { defaultKVStore, encryptedKVStore, Storage } from 'packages/storage';
import DebugConfig from './DebugConfig';

const { Navigator, Screen } = createNativeStackNavigator();

/**
 * Takes the whole plain store as one object, so toEqual also fails on a leftover key that the test
 * doesn't name.
 */
const plainStore = () =>
  Object.fromEntries(defaultKVStore.getAllKeys().map((key) => [key, defaultKVStore.getString(key)]));

test('the next environment finds the device, and nothing of its last customer', async () => {
  ConfigInit();
  Auth.setKVStore(encryptedKVStore);
  Storage.setKVStore(defaultKVStore);
  defaultKVStore.set('user_device_id', 'random-0123456789abcdef');
  defaultKVStore.set('user_email', 'sari@dovra.test');
  encryptedKVStore.set('WEB3_DEVICE_PASSPHRASE-1-2', 'kawung');
  useAuthBoundStore.getState().jwt.setJwt('token of the old environment');
  useAuthBoundStore.getState().auth.setUser({ id: '1', email: 'sari@dovra.test' } as never);
  queryClient.setQueryData(['balance'], 'Rp 1.000.000');
  await storePin('012345');

  render(
    <NavigationContainer>
      <Navigator>
        <Screen name="DebugConfig" component={DebugConfig} />
      </Navigator>
    </NavigationContainer>,
  );
  fireEvent.click(screen.getByText('staging'));
  fireEvent.click(screen.getByText('Change Environment'));

  const left = {
    _async_storage_config: 'staging',
    pin_has_create: 'false',
    user_device_id: 'random-0123456789abcdef',
  };
  // The press starts asynchronous work that nothing returns to the test, so the end state has to
  // be waited for.
  await waitFor(() => expect(plainStore()).toEqual(left));
  expect(getPin()).toBeUndefined();
  expect(queryClient.getQueryData(['balance'])).toBeUndefined();
  expect(encryptedKVStore.getString('sign-in')).not.toMatch(/token of the old|sari/);
  // This entry belongs to the device's encrypted data that has to outlive the switch.
  expect(encryptedKVStore.getString('WEB3_DEVICE_PASSPHRASE-1-2')).toBe('kawung');

  // The old servers still answer until the app ends.
  useAuthBoundStore.getState().jwt.setJwt('renewed token');
  defaultKVStore.set('query_cache', 'old news');
  expect(plainStore()).toEqual(left);
  expect(encryptedKVStore.getString('sign-in')).not.toContain('renewed token');

  // Saving has already stopped, so a second press must change nothing; 100 ms lets its work
  // finish, well before the restart at 2000 ms.
  fireEvent.click(screen.getByText('Change Environment'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(plainStore()).toEqual(left);
});
