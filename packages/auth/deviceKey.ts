import { getBundleId } from 'packages/platform/application';
import { keyStore } from 'packages/platform/keyStore';
import { customerKey, encryptedKVStore } from 'packages/storage';
import { Mutex } from 'packages/utils/Mutex';

const PUBLIC_KEY = customerKey('rsa_public_key_value');
const SOFTWARE_PUBLIC_KEY = customerKey('rsa_public_key_rsa_value');
const SOFTWARE_PRIVATE_KEY = customerKey('rsa_private_key_rsa_value');

const credentials = new Mutex();

/**
 * Whatever changes the device's credentials waits for its turn. Two pairs made at once would register one key and keep
 * the other, and a slow deletion would take the next customer's key.
 */
export const inTurn = <Result>(job: () => Promise<Result>) => credentials.runExclusive(job);

/** The private key of a software pair, unless the key store takes it now: browsers had none in earlier versions. */
async function findSoftwareKey(): Promise<string | undefined> {
  const privateKey = encryptedKVStore.getString(SOFTWARE_PRIVATE_KEY);
  const publicKey = encryptedKVStore.getString(SOFTWARE_PUBLIC_KEY);
  if (!privateKey || !publicKey || !keyStore.takeIn) return privateKey;
  try {
    await keyStore.takeIn(getBundleId(), privateKey);
  } catch {
    return privateKey;
  }
  encryptedKVStore.set(PUBLIC_KEY, publicKey);
  encryptedKVStore.delete(SOFTWARE_PRIVATE_KEY);
  encryptedKVStore.delete(SOFTWARE_PUBLIC_KEY);
  return undefined;
}

type DeviceKey = { publicKey: string; privateKey?: string };

export async function findOrMakeKey(): Promise<DeviceKey> {
  const saved = encryptedKVStore.getString(PUBLIC_KEY) ?? encryptedKVStore.getString(SOFTWARE_PUBLIC_KEY);
  if (saved) return { publicKey: saved };

  const publicKey = await keyStore.createKey(getBundleId()).catch(() => undefined);
  if (publicKey) {
    encryptedKVStore.set(PUBLIC_KEY, publicKey);
    return { publicKey };
  }
  const pair = await keyStore.createSoftwarePair();
  encryptedKVStore.set(SOFTWARE_PRIVATE_KEY, pair.privateKey);
  encryptedKVStore.set(SOFTWARE_PUBLIC_KEY, pair.publicKey);
  return pair;
}

/** The pair by which the exchange knows this device; made at the first call. */
export const generateKey = () => inTurn(findOrMakeKey);

/** The public key on one line, as the exchange registers it. */
export const getPublicKey = async () => (await generateKey()).publicKey.replace(/[\r\n]/g, '');

export async function sign(text?: string): Promise<string> {
  if (!text) return '';
  return inTurn(async () => {
    const privateKey = await findSoftwareKey();
    return privateKey ? keyStore.signInSoftware(privateKey, text) : keyStore.sign(getBundleId(), text);
  });
}

export function forgetKey(): Promise<boolean> {
  for (const name of [PUBLIC_KEY, SOFTWARE_PUBLIC_KEY, SOFTWARE_PRIVATE_KEY]) encryptedKVStore.delete(name);
  return keyStore.deleteKey(getBundleId());
}

export const deleteKey = () => inTurn(forgetKey);
