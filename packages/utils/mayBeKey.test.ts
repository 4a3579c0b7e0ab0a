/*
 * Checks two degrees of caution on similar texts. A search must already hold back what only
 * resembles a key or part of a phrase, while the web check stops nothing but a whole one.
 */
import { isPrivateKey, isRecoveryPhrase, mayBeKey } from './mayBeKey';

const words = 'legal winner thank year wave sausage worth useful legal winner thank yellow'.split(' ');

// Both private keys, with 64 and 52 characters, are caught by length alone, and the Solana address
// passes with exactly the 44 allowed. The long name has six words, enough for a phrase, but "of"
// is too short to be one of its words.
test.each([
  ['a private key', '4f'.repeat(32), true],
  ['a private key as wallets of Bitcoin write it', `K${'x'.repeat(51)}`, true],
  ['a recovery phrase', words.join(' '), true],
  ['one that is being typed', words.slice(0, 6).join(' '), true],
  ['one in the middle of a word', `${words.slice(0, 6).join(' ')} w`, true],
  [
    'one with numbers, on lines',
    words
      .slice(0, 6)
      .map((word, place) => `${place + 1}. ${word}`)
      .join('\n'),
    true,
  ],
  ['an address on Ethereum', `0x${'4f'.repeat(20)}`, false],
  ['an address on Solana', 'x'.repeat(44), false],
  ['a long name', 'The Official Dog of the Internet', false],
  ['a friend', 'Ibu Sari Dewi Lestari', false],
])('only what may be a key is kept back from a search: %s', (_, text, expected) => {
  expect(mayBeKey(text)).toBe(expected);
});

const digits = '4f'.repeat(32);

// The sentence with a mark has fourteen fitting words, and only its single comma gives it away: a
// phrase has none, or at least one fewer than its words. In the question, "money?" fails because a
// question mark does not separate words.
test.each([
  ['a private key', ` ${digits}\n`, true],
  ['one in another form', `0x${digits.toUpperCase()}`, true],
  ['a recovery phrase', words.join(' '), true],
  ['a longer one with capitals, on lines', [...words, ...words].join('\n').toUpperCase(), true],
  ['one with commas', `${words.join(',')}.`, true],
  ['one with numbers', words.map((word, place) => `${place + 1}. ${word}`).join(' '), true],
  ['the page of a transaction', `https://scan.example/tx/0x${digits}`, false],
  ['an address on Ethereum', `0x${'4f'.repeat(20)}`, false],
  ['a sentence with a mark', 'what should new users check before they send crypto, and why does that matter', false],
  ['a question', 'which wallet lets new users swap their tokens without paying too much money?', false],
  ['short and long words', 'how do I know whether a decentralized exchange is safe to connect to my wallet', false],
  ['too few words', words.slice(1).join(' '), false],
])('the web is searched for anything but a whole key: %s', (_, text, expected) => {
  expect(isPrivateKey(text) || isRecoveryPhrase(text)).toBe(expected);
});
