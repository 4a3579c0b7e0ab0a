import { openStore } from 'packages/platform/keyValueStore';
import type * as Storage from './index';

/** The stores as a start of the app finds them. */
function start(): typeof Storage {
  jest.resetModules();
  return require('./index');
}

const everythingOnTheDevice = () => JSON.stringify(localStorage);

beforeEach(() => localStorage.clear());

test('secrets survive a restart, keep their type and can not be read on the device', () => {
  const { encryptedKVStore } = start();
  encryptedKVStore.set('pin_value', '012345');
  encryptedKVStore.set('attempts', 3);
  expect(everythingOnTheDevice()).not.toContain('012345');

  const { encryptedKVStore: later } = start();
  expect(later.getString('pin_value')).toBe('012345');
  expect(later.getNumber('attempts')).toBe(3);
  expect(later.getString('attempts')).toBeUndefined();
});

test('a file that was locked with the device id is taken over once, under a key of its own', () => {
  const deviceId = 'random-0123456789abcdef';
  const oldFile = () => openStore({ id: 'encrypted-kv-storage', encryptionKey: deviceId.slice(0, 16) });
  start().defaultKVStore.set('user_device_id', deviceId);
  oldFile().set('pin_value', '012345');

  expect(start().encryptedKVStore.getString('pin_value')).toBe('012345');
  expect(oldFile().getAllKeys()).toEqual([]);

  start().encryptedKVStore.set('pin_value', '999999');
  expect(start().encryptedKVStore.getString('pin_value')).toBe('999999');
  // Who knows the id, as every server does, reads nothing with it.
  const { encryptedKVStore } = start();
  encryptedKVStore.getAllKeys();
  const names = Object.keys(localStorage).filter((name) => name.endsWith('pin_value'));
  expect(names).toHaveLength(1);
  expect(openStore({ id: names[0]!.split('/')[0]!, encryptionKey: deviceId }).getString('pin_value')).toBeUndefined();
});

test('without its key, as after a restored backup, the file starts empty instead of failing', () => {
  start().encryptedKVStore.set('pin_value', '012345');
  localStorage.removeItem('key-store/encrypted-kv-storage-key');
  const { encryptedKVStore } = start();
  expect(encryptedKVStore.getAllKeys()).toEqual([]);
  encryptedKVStore.set('pin_value', '999999');
  expect(start().encryptedKVStore.getString('pin_value')).toBe('999999');
});
