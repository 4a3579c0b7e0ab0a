/*
 * Checks the grouping with plain strings that serve as their own names; the emoji's section is
 * checked apart, so its place in the order stays open.
 */
import { groupByLetter } from './groupByLetter';

test('contacts stand under their first whole character, digits first', () => {
  const names = ['bob', '🌸 Ani', 'Alice', 'adam', '9lives', '2nd phone'];
  const sections = groupByLetter(names, String).map(({ title, data }) => [title, ...data]);
  expect(sections.filter(([title]) => title !== '🌸')).toEqual([
    ['2', '2nd phone'],
    ['9', '9lives'],
    ['A', 'adam', 'Alice'],
    ['B', 'bob'],
  ]);
  expect(sections).toContainEqual(['🌸', '🌸 Ani']);
});
