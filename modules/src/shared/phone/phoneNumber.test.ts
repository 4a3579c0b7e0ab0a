/*
 * Pins down how typed phone numbers are read, tidied, grouped and taken apart again. The two
 * tables run the same text through `fullNumber` and `tidy`, first for numbers of the chosen
 * country, then for numbers that name their own code.
 */
import { type CountryCode, entryOf, fullNumber, grouped, tidy } from './phoneNumber';

// The columns are the chosen country, the typed text, the full number and the tidied text. An
// incomplete number has no full form, yet `tidy` still strips its zero and spaces: "0812 34"
// becomes "81234".
test.each<[CountryCode, string, string | undefined, string]>([
  ['ID', '0812-3456-7890', '6281234567890', '81234567890'],
  ['ID', '+62 812 3456 7890', '6281234567890', '81234567890'],
  ['ID', '6281234567890', '6281234567890', '81234567890'],
  ['SG', '9123 4567', '6591234567', '91234567'],
  ['ID', '0812 34', undefined, '81234'],
  ['ID', 'x', undefined, ''],
])('in %s %j is the number %s, and is shown as %j', (country, text, number, shown) => {
  expect(fullNumber({ country, text })).toBe(number);
  expect(tidy({ country, text })).toEqual({ country, text: shown });
});

// Without their "+" the first two are numbers of strangers in Indonesia.
test.each<[CountryCode, string, string | undefined, CountryCode, string]>([
  ['ID', '+82 10 1234 5678', '821012345678', 'KR', '1012345678'],
  ['ID', '+65 9123 4567', '6591234567', 'SG', '91234567'],
  ['SG', '+62 812 3456 7890', '6281234567890', 'ID', '81234567890'],
  ['ID', '+65 9123', undefined, 'ID', '+659123'],
])('in %s %j is the number %s, and its country is %s', (country, text, number, actual, shown) => {
  expect(fullNumber({ country, text })).toBe(number);
  const tidied = tidy({ country, text });
  // An unfinished "+65 9123" keeps its plus and the chosen country, so the code is still
  // understood when typing goes on.
  expect(tidied).toEqual({ country: actual, text: shown });
  // Tidying must not change which number is meant, as its result becomes the new entry of the
  // field.
  expect(fullNumber(tidied)).toBe(number);
});

test('a number stands in groups without its zero, and is taken apart by its own country', () => {
  expect(['0812 3456 7890', '812', '81234', '+62 812', ''].map(grouped)).toEqual([
    '812-3456-7890',
    '812',
    '812-34',
    '+62 812',
    '',
  ]);
  expect(entryOf('919123456789')).toEqual({ country: 'IN', text: '9123456789' });
  expect(entryOf('12')).toBeUndefined();
});
