/*
 * Checks the tolerance of the device clock, and that simultaneous callers share one result.
 */
import { checkDeviceClock } from './deviceClock';

const MINUTE = 60_000;

// Half a minute more or less, because the answer takes its time.
test.each([
  [10.5, false],
  [-11.5, true],
  [11.5, true],
  [0, false],
])('a clock %s minutes late is off: %s', async (minutes, isTimeDifferent) => {
  const now = Date.now;
  const late = jest.spyOn(Date, 'now').mockImplementation(() => now() - minutes * MINUTE);
  // Rows lie over five minutes apart, so the previous row's check no longer holds.
  const check = await checkDeviceClock();
  late.mockRestore();
  // 10.5 minutes are cut to 10, which is not above the tolerance of 10; 11.5 become 11.
  expect(check.isTimeDifferent).toBe(isTimeDifferent);
  expect(Math.abs(check.worldTime.getTime() - Date.now())).toBeLessThan(MINUTE);
});

test('many ask at once, and the public clock is asked once', async () => {
  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 30 * MINUTE);
  const [first, ...others] = await Promise.all([checkDeviceClock(), checkDeviceClock(), checkDeviceClock()]);
  for (const check of others) expect(check).toBe(first);
});
