/*
 * Checks the rules for when the banner is due, with a fixed time passed in so that the real clock
 * plays no part.
 */
import { isDue, putAway } from './bannerStatus';

test('the banner comes back once, three days after it was put away', () => {
  const day = 86_400_000;
  const now = Date.UTC(2026, 0, 1);
  const never = { closeCount: 0, nextShowTimestamp: 0 };
  const once = putAway(never, now);
  const twice = putAway(once, now);
  // After exactly three days it isn't due yet, as the time must have passed; one second later it
  // is.
  expect([isDue(never, now), isDue(once, now + 3 * day), isDue(once, now + 3 * day + 1000)]).toEqual([
    true,
    false,
    true,
  ]);
  expect(isDue(twice, now + 1000 * day)).toBe(false);
});
