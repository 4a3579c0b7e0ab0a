/*
 * Makes RSA keys with WebCrypto and signs text with them. `createKey` and `takeIn` put a private
 * key into `profileKeys` under a name built from the tag, and `sign` and `deleteKey` find it there
 * by the same name. The software functions store nothing: the private key goes out to the caller
 * as base64 text and comes back with each call. Both ways sign through `signWith`, so their
 * signatures have the same form.
 */
import { profileKeys } from '../secureStorage/profileKeys';
import type { KeyStore } from './types';

const ALGORITHM = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' };

const nameOf = (tag: string) => `device/${tag}`;
/**
 * Each byte becomes an argument of its own. That suits keys and signatures (256 bytes at 2048
 * bits), but large data would exceed the engine's limit on arguments.
 */
const toText = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));
const toBytes = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

const createPair = (isExtractable: boolean) =>
  crypto.subtle.generateKey(
    { ...ALGORITHM, modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]) },
    isExtractable,
    ['sign', 'verify'],
  );
const publicText = async ({ publicKey }: CryptoKeyPair) => toText(await crypto.subtle.exportKey('spki', publicKey));
/**
 * The `false` makes the imported key non-extractable, so one that came in through `takeIn` can't
 * be exported again, just like one from `createKey`.
 */
const importKey = (privateKey: string) =>
  crypto.subtle.importKey('pkcs8', toBytes(privateKey), ALGORITHM, false, ['sign']);
const signWith = async (key: CryptoKey, text: string) =>
  toText(await crypto.subtle.sign(ALGORITHM.name, key, new TextEncoder().encode(text)));

/** A software pair is for browsers without a database. */
export const keyStore: KeyStore = {
  async createKey(tag) {
    const pair = await createPair(false);
    // Stored before the public key is handed out: if the write fails, the call rejects and nobody
    // gets a public key without its private half.
    await profileKeys.replace(nameOf(tag), pair.privateKey);
    return publicText(pair);
  },

  async sign(tag, text) {
    const key = await profileKeys.read(nameOf(tag));
    if (!key) throw new Error('This browser has no key to sign with');
    return signWith(key, text);
  },

  async deleteKey(tag) {
    const isThere = (await profileKeys.read(nameOf(tag)).catch(() => undefined)) !== undefined;
    if (isThere) await profileKeys.delete(nameOf(tag));
    return isThere;
  },

  takeIn: async (tag, privateKey) => profileKeys.replace(nameOf(tag), await importKey(privateKey)),

  async createSoftwarePair() {
    const pair = await createPair(true);
    const privateKey = toText(await crypto.subtle.exportKey('pkcs8', pair.privateKey));
    return { publicKey: await publicText(pair), privateKey };
  },

  signInSoftware: async (privateKey, text) => signWith(await importKey(privateKey), text),
};
