/*
 * Checks the helpers that complete a customer record, limit requests for a new phone number and
 * make up device ids. The limit test writes its time to the same store, under the same key, that
 * the helper reads.
 */
import { defaultKVStore } from 'packages/storage';
import type { UserDetail } from './types';
import {
  extendUserData,
  generateRandomDeviceId,
  isChangeNumberRequestRecent,
  requestChangeNumberTimestampKey,
} from './user';

test('the record of a customer without settings and identity data is complete for every screen', () => {
  // The old name is there to be lost: without identity data the full name becomes empty.
  const record = { id: '7', email: 'ani@example.com', email_verified: true, fullname: 'old name' } as UserDetail;
  expect(extendUserData(record)).toEqual({
    ...record,
    user_id: '7',
    fullname: '',
    gauth: { enabled: false },
    preference_language: '',
  });
  expect(extendUserData(undefined)).toBeUndefined();
});

test('a new phone number can be asked for after a day', () => {
  const asked = (minutesAgo: number) => {
    const time = new Date(Date.now() - minutesAgo * 60_000).toISOString();
    defaultKVStore.set(requestChangeNumberTimestampKey('ani@example.com'), time);
    return isChangeNumberRequestRecent('ani@example.com');
  };
  expect(isChangeNumberRequestRecent('budi@example.com')).toBe(false);
  // 1,439 minutes are still recent; at 1,440 the strict comparison with 24 hours fails.
  expect([asked(23 * 60 + 59), asked(24 * 60)]).toEqual([true, false]);
});

test('a device without an id gets one in the form that the exchange knows', () => {
  expect(generateRandomDeviceId()).toMatch(/^random-[0-9a-f]{16}$/);
});
