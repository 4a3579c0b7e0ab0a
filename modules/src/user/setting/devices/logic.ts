import type { UserDetail } from 'packages/auth';
import { getMonthName } from 'packages/utils';

export type Device = NonNullable<UserDetail['devices']>[number];

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "05 Aug 2026, 21:05" in the phone's time zone; nothing for a time that cannot be read. */
export function formatLastLogin(lastLogin = ''): string | undefined {
  const date = new Date(lastLogin);
  if (Number.isNaN(date.getTime())) return undefined;
  const day = [twoDigits(date.getDate()), getMonthName(date.getMonth(), 'en'), date.getFullYear()].join(' ');
  return `${day}, ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
}

/** Parts the phone in hand from all others. */
export const splitDevices = (devices: Device[] = [], ownId: string | undefined) => ({
  current: devices.find(({ device_id }) => device_id === ownId),
  others: devices.filter(({ device_id }) => device_id !== ownId),
});
