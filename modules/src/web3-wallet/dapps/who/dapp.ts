/** Somebody who asks the customer's wallet for something. Anybody can do that, under any name. */
export type Dapp = {
  /** What it calls itself. */
  name: string;
  /** The address of a picture of its choice; empty where it has none. */
  icon: string;
  /** As the exchange is told of it. */
  url: string;
  /** Where it really is, as far as that is known: the one thing that it can't choose. */
  host: string;
  /**
   * - `known`: the app shows the page itself, or somebody vouches for the host.
   * - `unconfirmed`: the host is its own word, too.
   * - `dangerous`: it is known to steal, or says that it is somewhere else than it is.
   */
  trust: 'known' | 'unconfirmed' | 'dangerous';
};

/** With its port; empty for what is no web address. */
export function hostOf(address: string): string {
  const [, host = ''] = /^https?:\/\/(?:[^/?#@]*@)?([^/?#]+)/i.exec(address.trim()) ?? [];
  return host.toLowerCase();
}

/** Pictures of dapps are fetched by others as well, and only over a line that nobody else reads. */
export const safeIcon = (address = ''): string => (address.startsWith('https://') ? address : '');

/** Characters that take no room, turn the text around them, or hide it. Tabs and line ends are what they seem. */
const hidden =
  `0-8 b-c e-1f 7f-9f ad 34f 61c 115f-1160 17b4-17b5 180e 200b-200f 2028-202e 2060-206f 3164 feff ffa0 e0000-e0fff`
    .split(' ')
    .map((range) => range.split('-').map((code) => Number.parseInt(code, 16)));
const isHidden = (letter: string) => {
  const code = letter.codePointAt(0)!;
  return hidden.some(([first, last = first]) => code >= first! && code <= last!);
};

/** A stranger's text with all that is in it: what would stay unseen stands there as its number. */
export const showHidden = (text: string): string =>
  Array.from(text, (letter) =>
    isHidden(letter) ? `[U+${letter.codePointAt(0)!.toString(16).toUpperCase().padStart(4, '0')}]` : letter,
  ).join('');

const LOG_IN = /^wants you to sign in with your\b/;

/** The other site into which a message logs its signer, if it says that it is one of that kind. */
export function otherSiteIn(message: string, host: string): string | undefined {
  const plain = Array.from(message)
    .filter((letter) => !isHidden(letter))
    .join('');
  // Word by word: one expression for all of it would take hours for a long text that a stranger has thought out.
  const words = plain.toLowerCase().split(/\s+/);
  const named = words
    .filter((_, place) => LOG_IN.test(words.slice(place + 1, place + 8).join(' ')))
    .map((site) => site.replace(/^https?:\/\//, ''));
  return named.find((site) => site && site !== host);
}

/**
 * Whether a message may let somebody take tokens without another word. Contracts act on what names them as its verifier,
 * whatever else it says: a permission, an offer for an NFT, an order. JSON may write any letter by its number.
 */
export const mayMoveTokens = (message: string): boolean =>
  /"(verifyingcontract|spender)"/i.test(
    message.replace(/\\u([\da-f]{4})/gi, (_, code) => String.fromCharCode(Number.parseInt(code, 16))),
  );
