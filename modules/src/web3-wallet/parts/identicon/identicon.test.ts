/*
 * Pins `identiconOf` to the known pictures of two seeds, so that a change to its arithmetic or its
 * order of drawing shows up.
 */
import { identiconOf } from './identicon';

test.each([
  [
    'abc',
    ['hsl(0,40.0%,9.5%)', 'hsl(1,51.5%,9.7%)', 'hsl(39,41.5%,34.3%)'],
    '10122101 01000010 11000011 21100112 01000010 00000000 02011020 10100101',
  ],
  [
    // Its seed outgrows 32 bits.
    `0x${'0'.repeat(40)}`,
    ['hsl(354,66.8%,56.2%)', 'hsl(213,65.1%,49.6%)', 'hsl(327,41.5%,63.3%)'],
    '00100100 10000001 01100110 21111112 10122101 10011001 20000002 00211200',
  ],
])('%s has the picture that other wallets draw of it', (seed, colors, rows) => {
  const { background, color, spot, cells } = identiconOf(seed);
  expect([background, color, spot]).toEqual(colors);
  // The spaces only part the eight rows for the reader; the joined cells have none.
  expect(cells.join('')).toBe(rows.replaceAll(' ', ''));
});
