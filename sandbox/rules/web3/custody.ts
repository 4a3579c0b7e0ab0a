import { randomUUID } from 'node:crypto';
import { ed25519 } from '@noble/curves/ed25519.js';
import { secp256k1 } from '@noble/curves/secp256k1.js';
import { keccak, toAddress } from '../chains/abi.ts';
import { toBase58 } from './base58.ts';

/** The halves of a customer's keys that everybody may know, in hexadecimal digits; and the others, locked by the device. */
export type KeySet = { ecdsa: string; eddsa: string; backup?: string };
export type KeyKind = 'ecdsa' | 'eddsa';

type SigningRequest = {
  account: string;
  kind: KeyKind;
  /**
   * Called when a device is about to sign, and not before: what is never signed leaves no gap on its chain. A device that
   * asks again gets what is right by then.
   */
  bytesToSign: () => Promise<string>;
  /** Resolves when the signature has done its work, and rejects when nothing has come of it. */
  onSigned: (signature: string) => Promise<void>;
};

const bytesOf = (digits: string) => Uint8Array.from(Buffer.from(digits, 'hex'));

/**
 * Stands in for the service that looks after the keys of web3 wallets. Keys are made on the device and stay there; here are
 * their public halves, a backup that only the customer's passphrase opens, and what waits to be signed.
 */
export class Custody {
  private readonly keySets = new Map<string, KeySet>();
  private readonly owners = new Map<string, string>();
  private readonly requests = new Map<string, SigningRequest & { bytes?: string; isSigned?: boolean }>();

  /** With it a device may speak for a customer. */
  newToken(account: string): string {
    const token = randomUUID();
    this.owners.set(token, account);
    return token;
  }

  ownerOf = (token: string): string | undefined => this.owners.get(token);
  keysOf = (account: string): KeySet | undefined => this.keySets.get(account);

  /** The first device makes the keys; later ones get them from the backup. */
  register(account: string, { ecdsa, eddsa }: KeySet): void {
    if (!this.keySets.has(account)) this.keySets.set(account, { ecdsa, eddsa });
  }

  addressesOf(account: string): { evm: string; solana: string } | undefined {
    const keys = this.keySets.get(account);
    if (!keys) return undefined;
    const point = secp256k1.Point.fromHex(keys.ecdsa).toBytes(false);
    return { evm: toAddress(`0x${keccak(point.slice(1)).slice(-40)}`), solana: toBase58(bytesOf(keys.eddsa)) };
  }

  /** Leaves something to be signed; its id goes to the app, which hands it to the device's kit. */
  ask(request: SigningRequest): string {
    const id = randomUUID();
    this.requests.set(id, request);
    return id;
  }

  private find(id: string, account: string) {
    const request = this.requests.get(id);
    return request?.account === account ? request : undefined;
  }

  async handOut(id: string, account: string): Promise<{ kind: KeyKind; bytes: string } | undefined> {
    const request = this.find(id, account);
    if (!request) return undefined;
    // Once it is signed, nothing else can be.
    if (!request.isSigned) request.bytes = await request.bytesToSign();
    return { kind: request.kind, bytes: request.bytes! };
  }

  /** Whether the signature fits, and did its work now or before. */
  async sign(id: string, account: string, signature: string): Promise<boolean> {
    const request = this.find(id, account);
    const keys = this.keySets.get(account);
    if (!request?.bytes || !keys) return false;
    const [message, mark] = [bytesOf(request.bytes), bytesOf(signature)];
    const fits =
      request.kind === 'ecdsa'
        ? secp256k1.verify(mark.slice(1), message, bytesOf(keys.ecdsa), { prehash: false })
        : ed25519.verify(mark, message, bytesOf(keys.eddsa));
    if (!fits) return false;
    if (!request.isSigned) {
      request.isSigned = true;
      try {
        await request.onSigned(signature);
      } catch (error) {
        request.isSigned = false;
        throw error;
      }
    }
    return true;
  }
}
