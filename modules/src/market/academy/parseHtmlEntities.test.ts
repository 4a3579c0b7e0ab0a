/*
 * Checks that decimal character references are written out and that other text, or a missing
 * title, is handled.
 */
import { parseHtmlEntities } from './parseHtmlEntities';

// 9999999 lies above the last code point, 1114111, where String.fromCodePoint would throw.
test.each([
  ['a number that names a character', 'Satoshi&#8217;s coin &#128640;', 'Satoshi’s coin 🚀'],
  ['a number that names none', 'Odd &#9999999;', 'Odd &#9999999;'],
  ['names and hexadecimal numbers', 'Buy &amp; hold &#x41;', 'Buy &amp; hold &#x41;'],
  ['no title', undefined, ''],
])('a title with %s', (_name, title, read) => {
  expect(parseHtmlEntities(title)).toBe(read);
});
