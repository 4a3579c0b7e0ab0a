import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

type Signed = {
  apiKey?: string;
  apiSecret?: string;
  method: string;
  params: Record<string, unknown>;
  requestId: string;
  timestamp: number;
};

/** Lists and records are signed by their letters, digits, blanks, "_" and "-" alone. */
const toText = (value: unknown) =>
  typeof value === 'object' ? JSON.stringify(value).replace(/[^A-Za-z0-9_\s-]/g, '') : String(value);

/** What proves to the Pro API that a request comes from the owner of the key; null when there is no key. */
export function computeSignature({ apiKey, apiSecret, method, params, requestId, timestamp }: Signed): string | null {
  if (!apiKey || !apiSecret) return null;
  const pairs = Object.keys(params)
    .sort()
    .filter((name) => params[name] !== null && params[name] !== undefined)
    .map((name) => name + toText(params[name]));
  const text = [requestId, timestamp, method, apiKey, ...pairs].join('');
  return sign(text, apiSecret);
}

/** The same for the futures API, which signs the very text that is sent. */
export const computeSignaturePerps = (text: string, privateKey: string): string => sign(text, privateKey);

const sign = (text: string, key: string) => bytesToHex(hmac(sha256, utf8ToBytes(key), utf8ToBytes(text)));
