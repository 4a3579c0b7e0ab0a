/*
 * Groups six names that mix digits, upper and lower case and an emoji.
 */
import type { AddressBookContact } from 'modules/transaction/send/recipient/public';
import { getGroupedContacts } from './getGroupedContacts';

test('contacts stand under their first whole character, digits first', () => {
  const names = ['bob', '🌸 Ani', 'Alice', 'adam', '9lives', '2nd phone'];
  const contacts = names.map((contact_name) => ({ contact_name }) as AddressBookContact);
  const sections = getGroupedContacts(contacts).map(({ title, data }) => [
    title,
    ...data.map((one) => one.contact_name),
  ]);
  // The emoji's section is taken out here, so its place among the others isn't tested.
  expect(sections.filter(([title]) => title !== '🌸')).toEqual([
    ['2', '2nd phone'],
    ['9', '9lives'],
    ['A', 'adam', 'Alice'],
    ['B', 'bob'],
  ]);
  // The emoji takes two UTF-16 units, so a title made from the first unit alone would fail here.
  expect(sections).toContainEqual(['🌸', '🌸 Ani']);
});
