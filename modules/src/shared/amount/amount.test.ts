/*
 * Checks the pure functions that turn keys, edits and pasted text into an amount. Two forms run
 * through all of it: the entry form, "1 234.5", which is kept, and the display form, "1.234,5",
 * which the field shows. Tables cover single conversions, the keypad, text edits and prices. At
 * the end, generated amounts are entered by both ways, which must agree.
 */
import { bn } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { deleteLast, hasRoom, pressKey, readTyped, shareOf } from './entry';
import { fromEntry, fromShown, toEntry, toShown } from './entryForm';
import { typePrice } from './priceEntry';

// toEntry takes the first mark as the decimal one, whichever it is. That is why the display text
// "1.234.567,89" comes out as 1.234: such text has to go through fromShown first.
test.each([
  ['1234567.891', 32, '1 234 567.891', '1.234.567,891'],
  ['1 234 567.891', 32, '1 234 567.891', '1.234.567,891'],
  ['1 234 567,', 32, '1 234 567.', '1.234.567,'],
  ['05', 32, '5', '5'],
  ['', 32, '0', '0'],
  ['00', 32, '0', '0'],
  ['0.123456789', 8, '0.12345678', '0,12345678'],
  ['12,3456', 2, '12.34', '12,34'],
  ['7.5', 0, '7', '7'],
  ['1.5,', 32, '1.5', '1,5'],
  [',5', 32, '0.5', '0,5'],
  ['1.234.567,89', 32, '1.234', '1,234'],
  ['1234567890123.5', 32, '1 234 567 890 123.5', '1.234.567.890.123,5'],
  [
    '999999999999999.123456789012345678',
    18,
    '999 999 999 999 999.123456789012345678',
    '999.999.999.999.999,123456789012345678',
  ],
])('%j with %i decimals is entered as %j and shown as %j', (text, decimals, entry, display) => {
  expect(toEntry(text, decimals)).toBe(entry);
  expect(toShown(text, decimals)).toBe(display);
});

test('the way back to a plain amount', () => {
  expect(fromShown('1.234.567,89')).toBe('1234567.89');
  expect(fromShown('1,2,3')).toBe('1.23');
  expect(fromEntry('1 234 567.891')).toBe('1234567.891');
  expect(['', '12.', '0.', '1 234.50'].map((text) => readTypedAmount(text).toFixed())).toEqual([
    '0',
    '12',
    '0',
    '1234.5',
  ]);
});

/**
 * Plays a row of keys one after another, each on the result of the one before, with ← as the back
 * key.
 */
const press = (keys: string, decimals?: number, start = '0') =>
  [...keys].reduce(
    (amount, key) => (key === '←' ? deleteLast(amount, decimals) : pressKey(amount, key, decimals)),
    start,
  );

// A refused key leaves the amount alone and later keys still count: the sixteenth digit is
// dropped, yet ",78" behind it is taken.
test.each([
  ['05', 8, '5'],
  ['1,234', 2, '1.23'],
  ['12,5', 0, '12.'],
  ['1,,5', 8, '1.5'],
  ['5←', 8, '0'],
  ['1234,5←', 8, '1 234.'],
  ['1234,5←←6', 8, '12 346'],
  ['1234567890123456', 0, '123 456 789 012 345'],
  ['1234567890123456,78', 8, '123 456 789 012 345.78'],
])('the keys %s with %i decimals give %j', (keys, decimals, entry) => {
  expect(press(keys, decimals)).toBe(entry);
});

// A quarter of 12750001 is 3187500.25, which is cut to 3 187 500 without decimals. Three quarters
// of 4000 are 3 000; the back key makes that 300, and ",5" makes it 300.5.
test('a share of a balance never exceeds it, and typing goes on from there', () => {
  expect(shareOf('0.99999999999', 1, 8)).toBe('0.99999999');
  expect(shareOf('12750001', 0.25, 0)).toBe('3 187 500');
  expect(press('←,5', 8, shareOf('4000', 0.75, 8))).toBe('300.5');
});

// One digit more is a key press, whatever the marks look like then: "1.2345" is 12 345. Two digits
// more, "1.23456", could be 123456 or 1.23456, so the amount stays.
test.each([
  // typed on a keyboard
  ['0', '05', '5'],
  ['1 234', '1.2345', '12 345'],
  ['1 234', '1.23', '123'],
  ['1 234', '1.234.', '1 234.'],
  ['1 234', '1.234,', '1 234.'],
  ['1 234.5', '1.234,5.', '1 234.5'],
  ['1 234', '', '0'],
  ['1 234', '1.2x34', '1 234'],
  ['0', '.', '0.'],
  // pasted behind the first zero, or over all
  ['0', '0Rp 1.250.000,50', '1 250 000.5'],
  ['0', '01250000.5', '1 250 000.5'],
  ['1 250 000.5', '1,250,000.75', '1 250 000.75'],
  ['1 250 000.5', '0.125', '0.125'],
  ['7', '0,00012 BTC', '0.00012'],
  ['7', 'Rp\u00a01.250.000,00 ', '1 250 000'],
  ['7', 'Rp. 125.000.000,-', '125 000 000'],
  ['7', '12 500,75', '12 500.75'],
  ['7', 'BTC', '7'],
  ['7', '5 jt', '7'],
  ['7', '5 JUTA', '7'],
  ['0', '0-5', '0'],
  ['0', '01e5', '0'],
  ['0', '01.25.00', '0'],
  // thousands for some, decimals for others
  ['7', '1.250', '7'],
  ['7', '1,000', '7'],
  // digits more or less, or another amount
  ['1 234 567', '1.28934.567', '128 934 567'],
  ['1 234 567', '1.67', '1 234 567'],
  ['1 234', '1.23456', '1 234'],
  ['1 234', '1.2', '1 234'],
])('%j edited to %j becomes %j', (amount, typed, entry) => {
  expect(readTyped(amount, typed, 8)).toBe(entry);
});

// Without decimals, the reading as 5 with three decimals has no room and falls away, which leaves
// one meaning.
test.each(['5.000', '5,000', '5.000,00', '5,000.00', 'Rp5.000,-'])('%s can only be five thousand rupiah', (pasted) => {
  expect(readTyped('7', pasted, 0)).toBe('5 000');
});

test('digits behind a comma that a price cannot have are refused, not added', () => {
  // Adds each key to the price as it is shown, the way a keyboard does. In "1500,50" both digits
  // behind the comma are refused, so the price stays at 1 500. and doesn't become 150 050.
  const type = (text: string) => [...text].reduce((price, key) => typePrice(price, toShown(price) + key), '0');
  expect([type('1500,50'), type('150,505'), type('0,12345')]).toEqual(['1 500.', '150.5', '0.12345']);
  expect(typePrice('7', 'Rp 1.850.000.000,00')).toBe('1 850 000 000');
});

// With two decimals, 324.211 has no room, and 324211 is left only by swapping the marks. That is
// not enough when digits were merely added to 324, but "250.000" replaces all of 32 and is taken.
test.each([
  ['324.', '324,211', '324.'],
  ['324', '324,211', '324'],
  ['324', '324.211', '324'],
  ['1 234', '1.234,56', '1 234.56'],
  ['1', '1.250.000', '1 250 000'],
  ['32', '250.000', '250 000'],
])('%j never grows a thousandfold when it becomes %j', (amount, typed, entry) => {
  expect(readTyped(amount, typed, 2)).toBe(entry);
});

// 7.55 is shown as 7 without decimals, so the key 1 gives 71; 17.55 is shown as 17, and the back
// key leaves 1.
test('what does not fit the currency any more counts as little as it is shown', () => {
  expect([pressKey('7.55', '1', 0), deleteLast('17.55', 0)]).toEqual(['71', '1']);
});

test('any amount that is typed is the amount that is shown and sent', () => {
  // A fixed row of numbers: a failure can be repeated.
  let seed = 7;
  const random = (below: number) => {
    // The product stays far below 2^53, so the remainder is exact and the row is the same on each
    // run.
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  const digits = (count: number) => Array.from({ length: count }, () => random(10)).join('');

  for (let round = 0; round < 2000; round += 1) {
    const decimals = random(19);
    // Starts with 1 to 9 and has at most 15 digits, the most that hasRoom allows, so no key of it
    // is refused.
    const integer = `${1 + random(9)}${digits(random(15))}`;
    const fraction = digits(random(decimals + 1));
    const meant = bn(fraction ? `${integer}.${fraction}` : integer);

    // The same keys go into both: amount through the keypad's functions, typed through edits of
    // the shown text.
    let amount = '0';
    let typed = '0';
    for (const key of fraction ? `${integer},${fraction}` : integer) {
      // Now and then a wrong digit, taken back at once.
      if (random(4) === 0 && hasRoom(`${amount}8`, decimals)) {
        // Only where the 8 has room: a refused 8 would leave the back key to delete a digit that
        // belongs there.
        amount = deleteLast(pressKey(amount, '8', decimals), decimals);
      }
      amount = pressKey(amount, key, decimals);
      typed = readTyped(typed, toShown(typed, decimals) + key, decimals);
    }
    const shown = toShown(amount, decimals);
    expect(readTypedAmount(amount).toFixed()).toBe(meant.toFixed());
    expect(typed).toBe(amount);
    // The fraction may end in zeros, which stay visible while typing, so its own length is asked
    // for.
    expect(shown).toBe(meant.toFormat(fraction.length));
    // One mark before three digits is the one thing that can be misread.
    const pasted = readTyped('0', `0${shown}`, decimals);
    // A text like "1.250" may be refused and leave 0. If it is read after all, it must be the
    // amount that was meant.
    if (pasted !== '0' || !/^\d+[.,]\d{3}$/.test(shown))
      expect(readTypedAmount(pasted).toFixed()).toBe(meant.toFixed());
  }
});
