/*
 * Feeds hand-made bytes and texts to the readers that judge what a dapp sends: the encodings, the
 * Solana transaction reader, and the checks on hosts and message texts. One small message is built
 * once and then varied by a prefix, signatures or trailing bytes, so each case differs from a
 * valid one in a single respect.
 */
import { readFileSync } from 'node:fs';
import { fromBase58, fromBase64, fromHex, toBase58, toBase64, toHex, toText } from './bytes';
import { couldBeTransaction, readSolanaTransaction } from './solana/transaction';
import { hostOf, mayMoveTokens, otherSiteIn, showHidden } from './who/dapp';

const bytes = (...parts: (number | number[])[]) => Uint8Array.from(parts.flat());
const address = (of: number) => Array<number>(32).fill(of);

/** Two have to sign, and the first of them pays; one account more can be written, and a program is asked for something. */
const message = [2, 0, 1, 4, address(1), address(2), address(3), address(0), address(9), 1, 3, 2, 0, 2, 1, 7].flat();
/**
 * The count, then two signatures of 64 zero bytes each, as neither signer has signed yet.
 */
const signatures = [2, ...Array<number>(128).fill(0)];

test('bytes read back as they were written, and what is no such text is nothing', () => {
  for (const each of [bytes(), bytes(0, 0, 1, 255), bytes(72, 97, 108, 111)]) {
    expect(fromBase58(toBase58(each))).toEqual(each);
    expect(fromBase64(toBase64(each))).toEqual(each);
    expect(fromHex(toHex(each))).toEqual(each);
  }
  // In turn: a digit Base58 lacks, a length that is no multiple of four, the URL alphabet of
  // Base64, an odd number of hexadecimal digits, and bytes that are no UTF-8.
  expect([fromBase58('0'), fromBase64('abc'), fromBase64('a-b_'), fromHex('0x123'), toText(bytes(255, 254))]).toEqual(
    Array(5).fill(undefined),
  );
  expect(fromBase58('z'.repeat(1_000_000))).toBeUndefined();
});

test('transactions are known in both forms, with and without their signatures, and texts are none', () => {
  // Behind the message stands one table: its address, one index in the first list and none in the
  // second.
  const newer = [0x80, ...message, 1, ...address(5), 1, 0, 0];
  for (const each of [message, newer, [...message, 1, 2, 3], [0x81, 1]])
    expect(couldBeTransaction(bytes(each))).toBe(true);
  expect(couldBeTransaction(bytes(signatures, message))).toBe(true);
  // The line break and tab pass as ten signers, nine of them read-only. That text fails only
  // later, where "o" asks for 111 addresses, 3552 bytes, and it has 2100.
  for (const text of ['', 'Halo', '\n\tlong '.repeat(300), readFileSync(__filename, 'utf8')]) {
    expect(couldBeTransaction(Buffer.from(text))).toBe(false);
  }

  // Of four accounts the first two sign, and one of the others is read-only: index 2 is below 4 -
  // 1 and writable, index 3 is not.
  expect(readSolanaTransaction(bytes(signatures, message))).toMatchObject({
    accounts: [
      { address: toBase58(bytes(address(1))), isSigner: true, isWritable: true },
      { isSigner: true, isWritable: true },
      { isSigner: false, isWritable: true },
      { isSigner: false, isWritable: false },
    ],
    instructions: [{ program: '1'.repeat(32), accounts: [0, 2], data: bytes(7) }],
    hasTables: false,
  });
  expect(readSolanaTransaction(bytes(signatures, newer))?.hasTables).toBe(true);
  // A whole transaction must end with its last byte, whereas `couldBeTransaction` also accepts a
  // message with more behind it.
  expect(readSolanaTransaction(bytes(signatures, message, 0))).toBeUndefined();
});

test('a stranger is known by the host, and what would stay unseen is written out', () => {
  expect(hostOf('https://pasar.example@thief.example:8443/pasar.example')).toBe('thief.example:8443');
  expect(hostOf('javascript:alert(1)')).toBe('');
  expect(showHidden('Dov\u200bra\u202e\n\tHalo')).toBe('Dov[U+200B]ra[U+202E]\n\tHalo');
  const text = (site: string) => `${site} wants you to sign in with your Ethereum account:\n0x1`;
  expect(otherSiteIn(text('pasar.example'), 'pasar.example')).toBeUndefined();
  expect(otherSiteIn(text('https://pa\u200bsar.example'), 'thief.example')).toBe('pasar.example');
  expect(otherSiteIn('Halo', 'thief.example')).toBeUndefined();
  const typed = (name: string) => `{"types":{"Permit":[{"name":"${name}","type":"address"}]}}`;
  expect(['spender', 'verifyingContract', '\\u0056erifyingContract', 'picture'].map(typed).map(mayMoveTokens)).toEqual([
    true,
    true,
    true,
    false,
  ]);
  // A text that one expression would search for half a minute.
  expect(otherSiteIn(`${'a'.repeat(200_000)}${' '.repeat(200_000)}wants`, 'thief.example')).toBeUndefined();
});
