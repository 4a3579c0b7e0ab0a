/*
 * Checks that the PIN and the device's key pair stay consistent when calls overlap, and that a
 * signature verifies against the registered public key.
 */
import { createPublicKey, verify } from 'node:crypto';
import { defaultKVStore, encryptedKVStore } from 'packages/storage';
import { clearPin, getPin, getPublicKey, hasCreatePinSync, isPinMatch, sign, storePin } from './credentials';

/** What the exchange does with a log-in by PIN. */
const isSignedWith = (publicKey: string, text: string, signature: string) =>
  verify(
    'sha256',
    Buffer.from(text),
    createPublicKey({ key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki' }),
    Buffer.from(signature, 'base64'),
  );

test('one key pair for each customer of the device, however many parts of the app ask for it', async () => {
  // The calls queue on one mutex: the first makes the pair, the other two find it saved.
  const [registered, , another] = await Promise.all([getPublicKey(), storePin('012345'), getPublicKey()]);
  expect(another).toBe(registered);
  const text = '{"device_id":"random-1","timestamp":"2026-01-01T00:00:00.000Z"}';
  expect(isSignedWith(registered, text, await sign(text))).toBe(true);
  expect(isPinMatch('12345')).toBe(false);
  expect(isPinMatch('012345')).toBe(true);

  // A log-out while the PIN is still being stored.
  await Promise.all([storePin('012345'), clearPin()]);
  // `clearPin` forgets at once and again after the waiting `storePin`; a single early pass would
  // leave the PIN stored.
  expect([hasCreatePinSync(), getPin()]).toEqual([false, undefined]);
  expect(await getPublicKey()).not.toBe(registered);
});

test('a phone that has lost its PIN does not ask for it', async () => {
  await storePin('012345');
  expect(hasCreatePinSync()).toBe(true);
  encryptedKVStore.clearAll();
  expect(defaultKVStore.getString('pin_has_create')).toBe('true');
  expect(hasCreatePinSync()).toBe(false);
  // A missing PIN is undefined, which equals no text, not even an empty one.
  expect(isPinMatch('')).toBe(false);
});
