import { customerKey, defaultKVStore, encryptedKVStore, whenCustomerLeaves } from 'packages/storage';
import { findOrMakeKey, forgetKey, inTurn } from './deviceKey';

export const PIN_HAS_CREATE_KEY = 'pin_has_create';
const PIN = customerKey('pin_value');
const EMAIL = customerKey('email_value');

/** Makes sure that the device has its key, without which the PIN could not log in. */
export const storePin = (pin: string): Promise<void> =>
  inTurn(async () => {
    await findOrMakeKey();
    encryptedKVStore.set(PIN, pin);
    defaultKVStore.set(PIN_HAS_CREATE_KEY, 'true');
    if (!hasCreatePinSync()) throw new Error('The device has no room for the PIN');
  });

export const getPin = () => encryptedKVStore.getString(PIN);
export const isPinMatch = (pin: string) => getPin() === pin;

/** The mark alone is no proof: on a phone restored from a backup it is there and the PIN is not. */
export const hasCreatePinSync = () =>
  defaultKVStore.getString(PIN_HAS_CREATE_KEY) === 'true' && encryptedKVStore.contains(PIN);
export const hasCreatePin = async () => hasCreatePinSync();
export const isSupportPin = () => true;

/** Whose PIN it is. */
export const storeEmailCredential = (email: string) => encryptedKVStore.set(EMAIL, email);
export const getEmailCredential = () => encryptedKVStore.getString(EMAIL);

function forgetPin(): void {
  defaultKVStore.set(PIN_HAS_CREATE_KEY, 'false');
  encryptedKVStore.delete(PIN);
  storeEmailCredential('');
}

/**
 * Forgets the PIN at once, so that nobody takes the app for locked, and again in its turn, after a PIN that is being
 * stored right now.
 */
export async function clearPin(): Promise<void> {
  forgetPin();
  await inTurn(async () => {
    forgetPin();
    await forgetKey();
  });
}

whenCustomerLeaves(clearPin);
