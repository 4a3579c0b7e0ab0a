/** Before a colon stands a scheme, or a host before its port. */
const SCHEME = /^[a-z][a-z0-9+.-]*:(?!\d+(?:[/?#]|$))/i;
const WEB = /^https?:\/\//i;

export const appendPrefixHttps = (address: string): string => (WEB.test(address) ? address : `https://${address}`);

function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** With its port, which makes it another site. */
export const getUrlHost = (address: string): string | undefined => parse(address)?.host || undefined;

const inFull = ({ host, pathname, search }: Pick<URL, 'host' | 'pathname' | 'search'>) =>
  host + (pathname === '/' ? '' : pathname) + search;

/** By what a page is remembered: many can have the same host, and each a name of its own. */
export function pageKey(address: string): string {
  const page = parse(address);
  return page ? inFull(page) : '';
}

/**
 * Whether a text is an address that the browser may load. One without "https://" counts as well if it looks like one: a
 * name with a dot, and not somebody's e-mail address.
 */
export function isUrlValid(text: string): boolean {
  if (/\s/.test(text) || (SCHEME.test(text) && !WEB.test(text))) return false;
  const address = parse(appendPrefixHttps(text));
  if (!address || (address.username && !WEB.test(text))) return false;
  const { hostname } = address;
  // "12.5" would be read as the numbers of a machine.
  if (/^[\d.]+$/.test(hostname)) return text.includes(hostname);
  return hostname === 'localhost' || hostname.startsWith('[') || /[^.]\.[^.]/.test(hostname);
}

/** Lets nobody hide the end of the host, which says whose page it is, behind a long beginning or a name before an "@". */
export function shownAddress(address: string, letters: number): string {
  const page = parse(address) ?? { host: address, pathname: '', search: '' };
  const { host } = page;
  if (host.length > letters) return `…${host.slice(-Math.max(1, letters - 1))}`;
  const whole = inFull(page);
  if (whole.length <= letters) return whole;
  return host.length < letters - 1 ? `${whole.slice(0, letters - 1)}…` : host;
}

const KEY = /[?&]symKey=[^&]/;
const APP_LINK = /^\w+:\/\S*\/wc\?uri=(wc\S+)$/;

/** The request to connect a dapp that stands in an address, by itself or in a link to a wallet's app. */
export function pairingIn(address: string): string | undefined {
  if (address.startsWith('wc:')) return address;
  try {
    const uri = decodeURIComponent(APP_LINK.exec(address)?.[1] ?? '');
    return uri.startsWith('wc:') && KEY.test(uri) ? uri : undefined;
  } catch {
    return undefined;
  }
}
