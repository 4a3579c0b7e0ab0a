import type { KeyStore } from './types';

const ALGORITHM = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' };

const toText = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));
const toBytes = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

const refuse = async (): Promise<never> => {
  throw new Error('A browser has no key store');
};

export const keyStore: KeyStore = {
  createKey: refuse,
  sign: refuse,
  deleteKey: async () => false,

  async createSoftwarePair() {
    const { subtle } = globalThis.crypto;
    const pair = await subtle.generateKey(
      { ...ALGORITHM, modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]) },
      true,
      ['sign', 'verify'],
    );
    const [publicKey, privateKey] = await Promise.all([
      subtle.exportKey('spki', pair.publicKey),
      subtle.exportKey('pkcs8', pair.privateKey),
    ]);
    return { publicKey: toText(publicKey), privateKey: toText(privateKey) };
  },

  async signInSoftware(privateKey, text) {
    const { subtle } = globalThis.crypto;
    const key = await subtle.importKey('pkcs8', toBytes(privateKey), ALGORITHM, false, ['sign']);
    return toText(await subtle.sign(ALGORITHM.name, key, new TextEncoder().encode(text)));
  },
};
