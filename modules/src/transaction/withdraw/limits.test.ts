/*
 * Runs a table of withdrawals through limitOf and checks which limit, if any, each of them meets.
 */
import { bn } from 'packages/utils/bn';
import { limitOf } from './limits';

const saturday = Date.parse('2026-01-03T03:00:00Z');
const monday = Date.parse('2026-01-05T03:00:00Z');
/**
 * With 60 million withdrawn, another 50 makes 110 and passes the limit of 100, while another 40
 * lands exactly on it and meets none.
 */
const day = { limit: bn(100_000_000), withdrawn: bn(60_000_000) };

test.each([
  [50_000_000, 'BNC', day, saturday, 'day'],
  [40_000_000, 'BNC', day, saturday, undefined],
  [50_000_000, 'BNC', day, monday, undefined],
  [50_000_000, 'BNC', undefined, saturday, undefined],
  [250_000_000, 'BNC', day, monday, undefined],
  [250_000_001, 'BNC', day, monday, 'transfer'],
  [250_000_001, 'BCA', day, monday, undefined],
  [250_000_001, 'BNC', day, saturday, 'day'],
] as const)('%d to %s meets a limit: %#', (amount, bank, known, now, limit) => {
  expect(limitOf(bn(amount), bank, known, now)).toBe(limit);
});
