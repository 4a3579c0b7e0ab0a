import { randomUUID } from 'node:crypto';
import type { Account } from '../../exchange.ts';
import type { Custody, KeyKind } from './custody.ts';

/** A message that a customer has been asked to sign. It moves nothing, so no chain knows of it. */
type Signature = { id: string; account: Account; kind: KeyKind; vendorId: string; time: number; value?: Buffer };

export class Signatures {
  private readonly custody: Custody;
  private readonly all = new Map<string, Signature>();

  constructor(custody: Custody) {
    this.custody = custody;
  }

  ask(account: Account, kind: KeyKind, bytes: string, time: number): Signature {
    const signature: Signature = { id: randomUUID(), account, kind, vendorId: '', time };
    signature.vendorId = this.custody.ask({
      account: account.id,
      kind,
      bytesToSign: async () => bytes,
      onSigned: async (digits) => {
        signature.value = asDappsReadIt(kind, Buffer.from(digits, 'hex'));
      },
    });
    this.all.set(signature.id, signature);
    return signature;
  }

  find(account: Account, id: string): Signature | undefined {
    const signature = this.all.get(id);
    return signature?.account === account ? signature : undefined;
  }
}

/** On EVM chains the mark of the key stands last, and begins with 27. */
const asDappsReadIt = (kind: KeyKind, bytes: Buffer): Buffer =>
  kind === 'eddsa' ? bytes : Buffer.concat([bytes.subarray(1), Buffer.from([27 + bytes[0]!])]);
