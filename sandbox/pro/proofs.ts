import type { Account, Exchange } from '../exchange.ts';
import { missingProof } from '../rules/codes.ts';

export type Codes = { otp_code?: string; authenticator_code?: string };

/** What the Pro area asks a customer for: a one-time code, the authenticator's, or both. */
export const levelOf = ({ authenticator, mfa }: Account) =>
  mfa ? 'LEVEL3' : authenticator.enabled ? 'LEVEL2' : 'LEVEL1';

/** A wrong code is answered by asking once more. */
export function isProven(exchange: Exchange, account: Account, { otp_code: otp, authenticator_code: code }: Codes) {
  try {
    return missingProof(exchange, account, { otp, code }) === undefined;
  } catch {
    return false;
  }
}
