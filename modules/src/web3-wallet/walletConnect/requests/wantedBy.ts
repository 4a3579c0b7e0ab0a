import { fromBase58, fromHex, toBase64, toText, type Wanted } from 'modules/web3-wallet/dapps/public';
import type { SessionRequest } from 'packages/platform/walletConnect';

type Addresses = { evm: string; solana: string };
type Fields = Record<string, unknown>;

const isSame = (one: unknown, other: string) => typeof one === 'string' && one.toLowerCase() === other.toLowerCase();
const textIn = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** A message stands beside the address that is to sign it, before or behind. Any other address is no business of ours. */
function besideAddress(params: unknown, address: string): unknown {
  if (!Array.isArray(params) || !address) return undefined;
  const [one, other] = params;
  return isSame(other, address) ? one : isSame(one, address) ? other : undefined;
}

/**
 * Undefined where it is for another chain than it was sent for, or is no record: one that is wrapped in a text twice might
 * still be signed, and no warning would see into it.
 */
function typedData(given: unknown, network: string): string | undefined {
  const text = typeof given === 'object' ? JSON.stringify(given) : textIn(given);
  try {
    const data: unknown = JSON.parse(text ?? '');
    if (typeof data !== 'object' || Array.isArray(data)) return undefined;
    const { domain } = data as { domain?: { chainId?: string | number } };
    return domain?.chainId === undefined || BigInt(domain.chainId) === BigInt(network) ? text : undefined;
  } catch {
    return undefined;
  }
}

const looksLikeHex = (text: string) => /^0x[\da-f]*$/i.test(text);

/**
 * The exchange signs the bytes that hexadecimal digits stand for. A text that is made of such digits itself would be read
 * once more there, and something else be signed than the customer has seen: it stays as it came.
 */
function message(text: unknown): string | undefined {
  const given = textIn(text);
  if (!given || !looksLikeHex(given)) return given;
  const bytes = fromHex(given);
  const read = bytes && toText(bytes);
  return read && !looksLikeHex(read) ? read : bytes && given;
}

/** What a dapp wants signed; undefined for what can't be read, or is for somebody else's wallet. */
export function wantedBy({ chain, method, params }: SessionRequest, own: Addresses): Wanted | undefined {
  const [family, network = ''] = chain.split(':');
  if (family === 'eip155' && (method === 'personal_sign' || method === 'eth_signTypedData_v4')) {
    const given = besideAddress(params, own.evm);
    const text = method === 'personal_sign' ? message(given) : typedData(given, network);
    return text ? { kind: 'messageEVM', message: text, network, method } : undefined;
  }
  if (family === 'eip155' && (method === 'eth_sendTransaction' || method === 'eth_signTransaction')) {
    const given = (Array.isArray(params) ? params[0] : undefined) as Fields | undefined;
    if (!given || !isSame(given.from, own.evm)) return undefined;
    const gas = textIn(given.gas) ?? textIn(given.gasLimit);
    const [to, data, value] = [given.to, given.data ?? given.input, given.value].map(textIn);
    return { kind: 'transactionEVM', transaction: { from: own.evm, to, data, value, gas }, network };
  }
  const fields = (params ?? {}) as Fields;
  if (family !== 'solana' || !own.solana || (fields.pubkey !== undefined && fields.pubkey !== own.solana)) {
    return undefined;
  }
  if (method === 'solana_signMessage') {
    const bytes = fromBase58(textIn(fields.message) ?? '');
    return bytes?.length ? { kind: 'messageSolana', message: toBase64(bytes) } : undefined;
  }
  const transaction = textIn(fields.transaction);
  return transaction ? { kind: 'transactionSolana', transaction } : undefined;
}
