/*
 * Holds the app's own reader and writer of JSON against the library's, on numbers around the
 * greatest safe one, quoted look-alikes and text that is no JSON.
 */
import * as kit from '@walletconnect/safe-json';
import { safeJsonParse, safeJsonStringify } from './safeJson';

test('reads and writes as the kit does, and a long row of digits in no time', () => {
  for (const text of [
    '{"id":1766625600000123456,"list":[1,90071992547409921,9007199254740993],"safe":9007199254740991}',
    '{"params":["0x6161","12n"],"text":"1"}',
    'no record',
    '12345678901234567890',
  ]) {
    expect(safeJsonParse(text)).toEqual(kit.safeJsonParse(text));
  }
  const record = { id: 12345678901234567890n, text: 'a' };
  expect(safeJsonStringify(record)).toBe(kit.safeJsonStringify(record));
  // These 400,000 digits end at a quote, so they are no great number and must come back untouched.
  const message = `0x${'61'.repeat(200_000)}`;
  expect(safeJsonParse(JSON.stringify([message]))).toEqual([message]);
});
