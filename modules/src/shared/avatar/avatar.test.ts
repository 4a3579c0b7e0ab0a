/*
 * Checks the initials and the gradient derived from a name, including empty names and an emoji.
 */
import { generateGradientByUsername } from './generateGradientByUsername';
import { getInitial } from './getInitial';

test.each([
  ['budi santoso wijaya', 'BS'],
  ['budi.santoso', 'BS'],
  ['@budi', 'B'],
  ['', ''],
])('the initials of "%s" are "%s"', (name, initials) => expect(getInitial(name)).toBe(initials));

test('names differ by their colours, and a name of any kind has some', () => {
  const gradients = ['@a', '@b', '@c', '', '@', '@🦊'].map(generateGradientByUsername);
  expect(new Set(gradients).size).toBeGreaterThan(2);
  for (const gradient of gradients) expect(gradient.length).toBeGreaterThan(1);
});
