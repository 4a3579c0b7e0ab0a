/*
 * Checks the ranking of e-wallets and the hour in which BCA is closed.
 */
import { isBCAClosed, sortEWallet } from './channels';

const channels = (...names: string[]) => names.map((channel) => ({ channel }));

test('e-wallets stand in the order of the settings, however their names are written, and the others behind', () => {
  const settings = [
    { bankId: 'DANA', order: 1 },
    { bankId: 'OVO', order: 2 },
  ];
  // DANA ranks 1 and OVO 2; GoPay has no rank and gets the list's length plus its place, 3 + 1 =
  // 4.
  expect(sortEWallet(channels('ovo', 'gopay', 'dana'), settings)).toEqual(channels('dana', 'ovo', 'gopay'));
  expect(sortEWallet(channels('ovo', 'gopay'), undefined)).toEqual(channels('ovo', 'gopay'));
});

test.each([
  ['2026-01-01T15:59:59Z', false],
  ['2026-01-01T16:00:00Z', true],
  ['2026-01-01T16:59:59Z', true],
  ['2026-01-01T17:00:00Z', false],
])('at %s BCA is closed: %s, wherever the phone is', (time, isClosed) => {
  // 16:00 UTC is 23:00 in Jakarta, and 17:00 is midnight.
  expect(isBCAClosed(Date.parse(time))).toBe(isClosed);
});
