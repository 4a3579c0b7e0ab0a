import { profileKeys } from './profileKeys';
import type { FileKey, SecureStorage } from './types';

/**
 * A browser's local storage is plain text, and whoever copies it must not get a log-in or a PIN with it. So the key that
 * locks its secrets is never stored: each start works it out anew with a root key, which lies in the browser's database
 * and can't be exported.
 *
 * That takes a moment, and the app reads its secrets while it draws: it opens this storage before anything else, and from
 * then on the key is in memory. Tabs that start together agree on the root key that was saved first. A browser that has no
 * database, or doesn't open it, gets a key that ends with the page: whoever logs in there is asked again after a reload,
 * and what an earlier start has locked waits for the next one.
 *
 * Nothing here helps against a script that runs in this page, nor against somebody who takes the whole profile of the
 * browser: against them there is the short life of the token.
 */
const ROOT = 'root';
const PURPOSE = 'encrypted-kv-storage-key';
/** Earlier versions kept the key beside the file. */
const FORMER = `key-store/${PURPOSE}`;

let fileKey: FileKey | undefined;

const toText = (bytes: ArrayBuffer | Uint8Array) => btoa(String.fromCharCode(...new Uint8Array(bytes)));

async function findRootKey(): Promise<{ root: CryptoKey; isNew?: boolean }> {
  const saved = await profileKeys.read(ROOT);
  if (saved) return { root: saved };
  const made = await crypto.subtle.generateKey({ name: 'HMAC', hash: 'SHA-256' }, false, ['sign']);
  try {
    await profileKeys.add(ROOT, made);
    return { root: made, isNew: true };
  } catch (error) {
    const ofAnotherTab = await profileKeys.read(ROOT);
    if (!ofAnotherTab) throw error;
    return { root: ofAnotherTab };
  }
}

async function workOutKey(): Promise<void> {
  const { root, isNew } = await findRootKey();
  const key = toText(await crypto.subtle.sign('HMAC', root, new TextEncoder().encode(PURPOSE)));
  const former = window.localStorage.getItem(FORMER);
  fileKey = former
    ? { key, former: { key: former, forget: () => window.localStorage.removeItem(FORMER) } }
    : { key, isNew };
}

export const secureStorage: SecureStorage = {
  open: () => workOutKey().catch(() => {}),
  getFileKey() {
    fileKey ??= { key: toText(crypto.getRandomValues(new Uint8Array(32))) };
    return fileKey;
  },
};
