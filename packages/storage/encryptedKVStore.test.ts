/*
 * Takes the encrypted store through one start of the app after another, on the browser's own
 * storage. Each `start()` gives fresh modules while `localStorage` and the key database stay, so
 * what a later start reads must have come from the device. The tests change what lies there
 * between two starts, then check what the next one makes of it.
 */
import { openStore } from 'packages/platform/keyValueStore';
import { installBrowserDatabase } from '../../tools/jest/browserDatabase';
import type * as Stores from './index';

installBrowserDatabase();

/** The stores as a start of the app finds them. */
async function start(): Promise<typeof Stores> {
  // Drops the store that `encryptedKVStore` keeps in a module variable. Without this a second
  // start would answer from the first one's memory.
  jest.resetModules();
  // Has to finish before the first use of the store, which asks `getFileKey()` for its key without
  // waiting.
  await require('packages/platform/secureStorage').secureStorage.open();
  return require('./index');
}

const everythingOnTheDevice = () => JSON.stringify(localStorage);
const FORMER_KEY = 'key-store/encrypted-kv-storage-key';

beforeEach(() => {
  localStorage.clear();
  indexedDB.deleteDatabase('dovra-keys');
});

test('secrets survive a restart, keep their type and can not be read on the device', async () => {
  const { encryptedKVStore } = await start();
  encryptedKVStore.set('pin_value', '012345');
  encryptedKVStore.set('attempts', 3);
  expect(everythingOnTheDevice()).not.toContain('012345');

  const { encryptedKVStore: later } = await start();
  expect(later.getString('pin_value')).toBe('012345');
  expect(later.getNumber('attempts')).toBe(3);
  // A value answers only to the getter of its type. `openWithOwnKey` relies on this when it tries
  // string, boolean and number in turn.
  expect(later.getString('attempts')).toBeUndefined();
});

test('a file that was locked with the device id is taken over once, under a key of its own', async () => {
  const deviceId = 'random-0123456789abcdef';
  // The former lock took the first 16 characters of the id, here `random-012345678`.
  const oldFile = () => openStore({ id: 'encrypted-kv-storage', encryptionKey: deviceId.slice(0, 16) });
  (await start()).defaultKVStore.set('user_device_id', deviceId);
  oldFile().set('pin_value', '012345');

  expect((await start()).encryptedKVStore.getString('pin_value')).toBe('012345');
  expect(oldFile().getAllKeys()).toEqual([]);

  // This start finds the mark of the finished takeover and leaves the old file's values alone, so
  // the new pin stays.
  (await start()).encryptedKVStore.set('pin_value', '999999');
  expect((await start()).encryptedKVStore.getString('pin_value')).toBe('999999');
  // Who knows the id, as every server does, reads nothing with it.
  const { encryptedKVStore } = await start();
  encryptedKVStore.getAllKeys();
  // Entries are named by file, a slash and the key, so the part before the slash is the id to
  // open.
  const names = Object.keys(localStorage).filter((name) => name.endsWith('pin_value'));
  expect(names).toHaveLength(1);
  expect(openStore({ id: names[0]!.split('/')[0]!, encryptionKey: deviceId }).getString('pin_value')).toBeUndefined();
});

test('a copy of the local storage opens nothing in another browser', async () => {
  (await start()).encryptedKVStore.set('pin_value', '012345');
  indexedDB.deleteDatabase('dovra-keys');
  const { encryptedKVStore } = await start();
  expect(encryptedKVStore.contains('pin_value')).toBe(false);
  expect(encryptedKVStore.getAllKeys()).toEqual([]);
  encryptedKVStore.set('pin_value', '999999');
  expect((await start()).encryptedKVStore.getString('pin_value')).toBe('999999');
});

test('a key that lay beside its file locks nothing any more, and nothing is lost on the way to the new one', async () => {
  const locked = openStore({ id: 'encrypted-kv-storage-v2', encryptionKey: 'the former key' });
  const before = { pin_value: '012345', attempts: 3, 'sign-in': '{}' };
  localStorage.setItem(FORMER_KEY, 'the former key');
  for (const [name, value] of Object.entries(before)) locked.set(name, value);

  // The page is closed on the way.
  const { encryptedKVStore } = await start();
  // Lets the first write through and throws at the second, which ends the takeover halfway.
  const write = jest.spyOn(Storage.prototype, 'setItem').mockImplementationOnce(function (this: Storage, name, text) {
    write.mockRestore();
    this.setItem(name, text);
    jest.spyOn(Storage.prototype, 'setItem').mockImplementationOnce(() => {
      throw new Error('closed');
    });
  });
  expect(() => encryptedKVStore.getAllKeys()).toThrow('closed');
  jest.restoreAllMocks();

  // The first round finishes the interrupted takeover, the second starts with the former key
  // already forgotten.
  for (let times = 0; times < 2; times += 1) {
    const { encryptedKVStore: later } = await start();
    expect([later.getString('pin_value'), later.getNumber('attempts'), later.getString('sign-in')]).toEqual(
      Object.values(before),
    );
    expect(localStorage.getItem(FORMER_KEY)).toBeNull();
    expect(locked.contains('pin_value')).toBe(false);
  }
});

const fail = () => {
  throw new Error('closed');
};
const refuseKeys = () => {
  // Opens like a database, then throws at the first transaction.
  const request = { result: { transaction: fail, close() {} }, onsuccess() {} };
  // Called later, so that the handler set on the returned request is the one that runs.
  setTimeout(() => request.onsuccess());
  return request as never;
};

test.each([
  ['without its database', fail],
  ['with one that takes no keys', refuseKeys],
])('%s a browser remembers until the page is loaded anew, and spoils nothing', async (_, answer) => {
  (await start()).encryptedKVStore.set('pin_value', '012345');
  // Replaced before the start, as `start()` opens the secure storage.
  const open = jest.spyOn(indexedDB, 'open').mockImplementation(answer);
  const { encryptedKVStore } = await start();
  expect(encryptedKVStore.contains('pin_value')).toBe(false);
  encryptedKVStore.set('attempts', 3);
  expect(encryptedKVStore.getNumber('attempts')).toBe(3);
  open.mockRestore();
  const { encryptedKVStore: later } = await start();
  // The pin under the lasting key is untouched, and the number set in between went with its page.
  expect([later.getString('pin_value'), later.getNumber('attempts')]).toEqual(['012345', undefined]);
});
