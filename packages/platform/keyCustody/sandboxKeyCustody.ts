/*
 * Makes, keeps, backs up and uses a customer's two private keys in the browser, and tells the
 * service their public halves, a sealed backup and signatures. `loginWeb3` comes first: it sets
 * the token that requests carry and the public key under which the store holds the secrets. The
 * other operations read both, so a new login switches them to that customer's keys and leaves
 * earlier ones stored.
 */
import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, hexToBytes, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';
import { ed25519 } from '@noble/curves/ed25519.js';
import { secp256k1 } from '@noble/curves/secp256k1.js';
import axios from 'axios';
import { openStore } from 'packages/platform/keyValueStore';
import type { KeyCustody } from './types';

/** Private halves, in hexadecimal digits. */
type Secrets = { ecdsa: string; eddsa: string };

const KEY_BYTES = 32;

const failure = (code: number, message: string) => Object.assign(new Error(message), { code });

const publicHalves = ({ ecdsa, eddsa }: Secrets) => ({
  ecdsa: bytesToHex(secp256k1.getPublicKey(hexToBytes(ecdsa))),
  eddsa: bytesToHex(ed25519.getPublicKey(hexToBytes(eddsa))),
});

/** The passphrase is the text of 32 bytes, and these are the key. */
function cipherOf(passphrase: string) {
  const key = Uint8Array.from(atob(passphrase), (letter) => letter.charCodeAt(0));
  if (key.length !== KEY_BYTES) throw failure(2, 'The passphrase is no key');
  // Puts a random nonce before each sealed text and reads it from there again, so a backup needs
  // nothing but the passphrase.
  return managedNonce(gcm)(key);
}

/** Plays the kit in a browser, against the service that the sandbox plays. The keys are made here and never leave. */
export function sandboxKeyCustody(address: string): KeyCustody {
  const device = openStore({ id: 'key-custody' });
  let token = '';
  // The ECDSA one, which names the entry in the store; empty until a login, and then no keys are
  // found.
  let publicKey = '';

  async function ask<Answer>(method: string, path: string, body?: object): Promise<Answer> {
    const headers = { 'x-custody-token': token };
    const url = `${address}/custody${path}`;
    // No status makes axios throw, so that a refusal reaches the caller with the service's own
    // message and its status as `code`.
    const { status, data } = await axios.request({ method, url, headers, data: body, validateStatus: () => true });
    if (status >= 400) throw failure(status, data.message);
    return data;
  }

  const secrets = (): Secrets | undefined => {
    const saved = publicKey && device.getString(publicKey);
    return saved ? JSON.parse(saved) : undefined;
  };
  const needed = (): Secrets => {
    const own = secrets();
    if (!own) throw failure(1, 'This device has no keys');
    return own;
  };

  return {
    initSdk: async () => {},

    async loginWeb3(vendorToken) {
      token = vendorToken;
      const known = await ask<Partial<Secrets>>('GET', '/keys');
      if (!known.ecdsa) {
        const made = {
          ecdsa: bytesToHex(secp256k1.utils.randomSecretKey()),
          eddsa: bytesToHex(ed25519.utils.randomSecretKey()),
        };
        // Kept before the service knows of them: keys that are known and lost would be a wallet that nobody can open.
        device.set(publicHalves(made).ecdsa, JSON.stringify(made));
        await ask('POST', '/keys', publicHalves(made));
      }
      // After making keys the service is asked again, and its answer names the entry. If it holds
      // other keys than those made here, none are found under that name and the customer has to
      // recover.
      publicKey = known.ecdsa ?? (await ask<Secrets>('GET', '/keys')).ecdsa;
      return { deviceState: secrets() ? 'NoOperationRequired' : 'RecoveryRequired' };
    },

    async backupKeyset(passphrase) {
      const sealed = cipherOf(passphrase).encrypt(utf8ToBytes(JSON.stringify(needed())));
      await ask('PUT', '/backup', { backup: bytesToHex(sealed) });
    },

    async recoverKeyset(passphrase) {
      const { backup } = await ask<{ backup?: string }>('GET', '/backup');
      if (!backup) throw failure(3, 'There is no backup');
      // GCM checks the text as it decrypts: a wrong passphrase throws here, before anything is
      // stored.
      const opened = bytesToUtf8(cipherOf(passphrase).decrypt(hexToBytes(backup)));
      device.set(publicKey, opened);
    },

    async signTransaction(id) {
      const own = needed();
      const path = `/transactions/${encodeURIComponent(id)}`;
      const { kind, bytes } = await ask<{ kind: keyof Secrets; bytes: string }>('GET', path);
      const message = hexToBytes(bytes);
      // `prehash: false` signs the bytes as they come, so for ECDSA they have to be the hash
      // already. The recovered format adds a byte from which the public key can be worked out.
      const signature =
        kind === 'ecdsa'
          ? secp256k1.sign(message, hexToBytes(own.ecdsa), { prehash: false, format: 'recovered' })
          : ed25519.sign(message, hexToBytes(own.eddsa));
      await ask('POST', `${path}/signature`, { signature: bytesToHex(signature) });
    },
  };
}
