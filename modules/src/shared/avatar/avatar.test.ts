import { generateGradientByUsername } from './generateGradientByUsername';
import { getInitial } from './getInitial';

test.each([
  ['budi santoso wijaya', 'BS'],
  ['budi.santoso', 'BS'],
  ['budi_santoso', 'B'],
  ['@budi', 'B'],
  ['', ''],
])('the initials of "%s" are "%s"', (name, initials) => expect(getInitial(name)).toBe(initials));

test.each([
  ['', '#11998E'],
  ['@', '#11998E'],
  ['@a', '#E30F66'],
  ['@b', '#3867FF'],
  ['@c', '#E20382'],
])('the gradient of "%s" begins with %s', (name, first) => expect(generateGradientByUsername(name)[0]).toBe(first));
