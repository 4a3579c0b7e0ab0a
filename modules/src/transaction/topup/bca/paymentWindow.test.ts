/*
 * Pins down how long a charge stays payable: across restarts, across customers, and by the
 * exchange's clock. The cases pass their own moments to the window instead of waiting, and share
 * one store, so their order and the clearing between them matter.
 */
import { type UserDetail, useAuthBoundStore } from 'packages/auth';
import { defaultKVStore, forgetCustomer } from 'packages/storage';
import { forgetWindow, setExchangeTime, windowOf } from './paymentWindow';

test('the time to pay goes on while the app is closed, and begins anew with another charge', () => {
  const now = Date.now();
  const charge = { amount: 100_123, payment_interval_seconds: 600 };
  const endOf = (seen: { amount: number }, at: number) => windowOf(seen, at).end;
  expect(endOf(charge, now)).toBe(now + 600_000);
  expect(endOf(charge, now + 60_000)).toBe(now + 600_000);
  // Another amount starts its own time at 60,000 ms and, naming no interval, gets the default 900
  // s: 960,000.
  expect(endOf({ amount: 100_456 }, now + 60_000)).toBe(now + 960_000);
  forgetWindow();
  // Without the clearing above, this same amount would still end at 960,000.
  expect(endOf({ amount: 100_456 }, now + 900_000)).toBe(now + 1_800_000);
});

test('the time to pay goes on for whoever logs out and in again, and for nobody else', async () => {
  const now = Date.now();
  const charge = { amount: 100_123, payment_interval_seconds: 600 };
  const logIn = async (email: string) => {
    // Whoever was logged in before has to be forgotten before the next user is set.
    await forgetCustomer();
    expect(defaultKVStore.getAllKeys().filter((key) => key.startsWith('bca_charge'))).toEqual([]);
    useAuthBoundStore.getState().auth.setUser({ email } as UserDetail);
  };
  for (const [minute, email, end] of [
    [0, 'sari@dovra.test', 10],
    [1, 'budi@dovra.test', 11],
    [2, 'sari@dovra.test', 10],
  ] as const) {
    await logIn(email);
    expect(windowOf(charge, now + minute * 60_000).end).toBe(now + end * 60_000);
  }
});

test('a deposit is looked for from when it began by the clock of the exchange', () => {
  forgetWindow();
  // The header's date has no milliseconds, so the time is cut to whole seconds first.
  const time = Math.floor(Date.now() / 1000) * 1000 - 2 * 3_600_000;
  setExchangeTime(new Date(time).toUTCString());
  expect(windowOf({ amount: 100_789 }).start - time).toBeLessThan(1000);
});
