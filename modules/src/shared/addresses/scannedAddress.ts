/** Ethereum's links that ask for a payment: who is meant, a chain, what to call there, and with what. */
const PAYMENT_LINK = /^(?:pay-)?(0x[\da-f]{40}|[\w-]+(?:\.[\w-]+)+)(?:@\d+)?(?:\/(\w+))?(?:\?(.*))?$/i;
const SCHEME = 'ethereum:';

/** Whom a payment link means, or nobody where it can't be read; any other text is an address already. */
export function getAddress(text: string): string {
  if (!text.startsWith(SCHEME)) return text;
  const [, target = '', call, details] = PAYMENT_LINK.exec(text.slice(SCHEME.length)) ?? [];
  // A token is moved by its contract: the recipient stands among the details.
  return call === 'transfer' ? (new URLSearchParams(details).get('address') ?? '') : target;
}

/** "bitcoin:bc1q…?amount=1" is "bc1q…". */
export function cleanAddress(text = ''): string {
  const address = text.includes(':') ? text.split(':')[1]! : text;
  return address.split('?')[0]!;
}
