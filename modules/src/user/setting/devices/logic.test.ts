/*
 * Checks how the phone in hand is told from the other devices and how a log-in time is written.
 */
import { formatLastLogin, splitDevices } from './logic';

const device = (device_id: string, device_name = device_id) => ({ device_id, device_name });

test.each([
  ['among others', ['a', 'own', 'b'], 'own', ['a', 'b']],
  ['not on the account', ['a', 'b'], undefined, ['a', 'b']],
  ['there twice', ['own', 'a', 'own'], 'own', ['a']],
])('the phone in hand, %s', (_case, ids, current, others) => {
  const parts = splitDevices(
    ids.map((id) => device(id)),
    'own',
  );
  expect(parts.current?.device_id).toBe(current);
  expect(parts.others.map(({ device_id }) => device_id)).toEqual(others);
});

test('a log-in is told in 24 hours and with an English month', () => {
  // Months count from 0, so 7 is August. The date is built in local time and read back in local
  // time, so the text holds whatever the time zone.
  const evening = new Date(2026, 7, 5, 21, 5).toISOString();
  expect(formatLastLogin(evening)).toBe('05 Aug 2026, 21:05');
  expect(formatLastLogin('soon')).toBeUndefined();
  expect(formatLastLogin()).toBeUndefined();
});
