/*
 * Plays whole lives of the app against one simulated browser to check how a sign-in is saved,
 * shared, moved and dropped. Each `start()` loads fresh modules, so memory is lost as between two
 * runs while `localStorage` stays. A store from an earlier `start()` remains subscribed and so
 * stands in for another open tab.
 */
import { installBrowserDatabase } from '../../tools/jest/browserDatabase';
import type * as AuthModule from './Auth';
import type * as StoreModule from './useAuthBoundStore';

installBrowserDatabase();

/** A new run of the app, or another tab of the same browser. */
async function start() {
  jest.resetModules();
  await require('packages/platform/secureStorage').secureStorage.open();
  const { Auth }: typeof AuthModule = require('./Auth');
  const { useAuthBoundStore }: typeof StoreModule = require('./useAuthBoundStore');
  const { encryptedKVStore } = require('packages/storage');
  // Has to come before the migration: it replaces the sign-in in memory with the stored one and
  // starts the saving. The other way round, a migrated sign-in would be wiped after its plain copy
  // was gone.
  Auth.setKVStore(encryptedKVStore);
  Auth.migrateIfNeeded('storage-retail-app');
  return useAuthBoundStore;
}

const ani = { id: '1', user_id: '1', email: 'ani@example.com', email_verified: true };

beforeEach(() => localStorage.clear());

test('a sign-in is there again at the next start, in every tab, and nowhere in plain text', async () => {
  const store = await start();
  store.getState().jwt.setJwt('token-1');
  store.getState().auth.setUser(ani);
  expect(JSON.stringify(localStorage)).not.toMatch(/token-1|ani@/);

  const tab = await start();
  expect(tab.getState().auth).toMatchObject({ user: ani, isLoggedIn: true });
  tab.getState().jwt.setJwt('token-2');
  // Browsers tell only other tabs of a change, and both stores share this window, so the test
  // sends the events itself. The e-mail is the same, so the token is taken over without a restart.
  for (const key of Object.keys(localStorage)) window.dispatchEvent(new StorageEvent('storage', { key }));
  expect(store.getState().jwt.jwt).toBe('token-2');

  tab.getState().auth.setUser(undefined);
  expect((await start()).getState().auth).toMatchObject({ user: undefined, isLoggedIn: false });
});

test('on a full device the sign-in lasts as long as the app, and none comes back after it', async () => {
  const store = await start();
  store.getState().auth.setUser(ani);
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  // The page of these tests cannot load anew, and complains when it should.
  const restart = jest.spyOn(console, 'error').mockImplementation(() => {});
  const budi = { ...ani, email: 'budi@example.com' };
  store.getState().auth.setUser(budi);
  expect(store.getState().auth.user).toEqual(budi);
  // `save` empties `current` before it deletes the record, so news of the deletion would not look
  // like a change of customer.
  expect(restart).not.toHaveBeenCalled();
  jest.restoreAllMocks();
  expect((await start()).getState().auth.user).toBeUndefined();
});

test('a sign-in that an earlier version kept in plain text moves to the encrypted store', async () => {
  const state = { appMode: { currAppMode: 'PRO' }, auth: { user: ani, isLoggedIn: true }, jwt: { jwt: 'token-1' } };
  const { defaultKVStore } = require('packages/storage');
  defaultKVStore.set('storage-retail-app', JSON.stringify({ state, version: 1 }));

  expect((await start()).getState()).toMatchObject({ auth: { user: ani }, jwt: { jwt: 'token-1' } });
  const record = JSON.parse(defaultKVStore.getString('storage-retail-app'));
  expect(record).toEqual({ state: { appMode: { currAppMode: 'PRO' } }, version: 1 });
  expect((await start()).getState().jwt.jwt).toBe('token-1');
});

test('a record that says nothing new redraws nobody', async () => {
  const store = await start();
  store.getState().auth.setUser(ani);
  const redraw = jest.fn();
  store.subscribe(redraw);
  // An equal copy yields the old object, and `setUser` stops there.
  store.getState().auth.setUser({ ...ani });
  expect(redraw).not.toHaveBeenCalled();
  // An object without keys replaces the user, yet counts as signed out.
  store.getState().auth.setUser({} as typeof ani);
  expect(store.getState().auth.isLoggedIn).toBe(false);
});
