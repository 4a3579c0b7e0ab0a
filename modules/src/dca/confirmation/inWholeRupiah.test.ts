import { inWholeRupiah } from './inWholeRupiah';

test.each([
  [['99870.00', '110.00', '20.00'], '99870 110 20'],
  // A hundred thousand in thirds, and the fees.
  [['33290.33', '33290.33', '33290.34', '108.9', '20.1'], '33290 33290 33291 108 21'],
  [[0, '0.4', '0.6'], '0 0 1'],
])('the lines %j add up in whole rupiah', (amounts, lines) => {
  expect(inWholeRupiah(amounts).join(' ')).toBe(lines);
});
