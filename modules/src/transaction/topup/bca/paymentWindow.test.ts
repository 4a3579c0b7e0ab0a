import { endOfWindow, forgetWindow } from './paymentWindow';

test('the time to pay goes on while the app is closed, and begins anew with another charge', () => {
  const now = Date.now();
  const charge = { amount: 100_123, payment_interval_seconds: 600 };
  expect(endOfWindow(charge, now)).toBe(now + 600_000);
  expect(endOfWindow(charge, now + 60_000)).toBe(now + 600_000);
  expect(endOfWindow({ amount: 100_456 }, now + 60_000)).toBe(now + 960_000);
  forgetWindow();
  expect(endOfWindow({ amount: 100_456 }, now + 900_000)).toBe(now + 1_800_000);
});
