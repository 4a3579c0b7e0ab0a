import { mayBeKey } from './mayBeKey';

const words = 'legal winner thank year wave sausage worth useful legal winner thank yellow'.split(' ');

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
