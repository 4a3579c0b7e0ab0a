import { forgetWindow, windowOf } from './paymentWindow';

test('the time to pay goes on while the app is closed, and begins anew with another charge', () => {
  const now = Date.now();
  const charge = { amount: 100_123, payment_interval_seconds: 600 };
  const endOf = (seen: { amount: number }, at: number) => windowOf(seen, at).end;
  expect(endOf(charge, now)).toBe(now + 600_000);
  expect(endOf(charge, now + 60_000)).toBe(now + 600_000);
  expect(endOf({ amount: 100_456 }, now + 60_000)).toBe(now + 960_000);
  forgetWindow();
  expect(endOf({ amount: 100_456 }, now + 900_000)).toBe(now + 1_800_000);
});
