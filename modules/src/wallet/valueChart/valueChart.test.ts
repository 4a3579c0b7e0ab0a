import dayjs from 'dayjs';
import { countOfTimeframes } from './queries';

test.each([
  [89, 4],
  [90, 5],
  [179, 5],
  [180, 6],
  [365, 6],
  [366, undefined],
])('an account of %d days is offered %s periods', (days, count) => {
  // Calendar days count, whatever the hour.
  expect(countOfTimeframes(dayjs().subtract(days, 'day').startOf('day').toISOString())).toBe(count);
  expect(countOfTimeframes(dayjs().subtract(days, 'day').endOf('day').toISOString())).toBe(count);
});

test('who has no first day is offered all', () => {
  expect([countOfTimeframes(undefined), countOfTimeframes('soon')]).toEqual([undefined, undefined]);
});
