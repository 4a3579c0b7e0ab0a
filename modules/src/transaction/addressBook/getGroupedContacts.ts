import type { AddressBookContact } from 'modules/transaction/send/recipient/public';

export type ContactSection = { title: string; data: AddressBookContact[] };

// One for all comparisons: to make one for each takes seconds with a thousand contacts.
const { compare } = new Intl.Collator();

const letterOf = ({ contact_name }: AddressBookContact) => ([...contact_name][0] ?? '').toUpperCase();
const isDigit = ({ title }: ContactSection) => /^\d$/.test(title);

/** Contacts under the first letter of their names; those that begin with a digit come first. */
export function getGroupedContacts(contacts: AddressBookContact[]): ContactSection[] {
  const sections = new Map<string, ContactSection>();
  for (const contact of [...contacts].sort((one, other) => compare(one.contact_name, other.contact_name))) {
    const title = letterOf(contact);
    const section = sections.get(title) ?? { title, data: [] };
    section.data.push(contact);
    sections.set(title, section);
  }
  const all = [...sections.values()];
  return [
    ...all.filter(isDigit).sort((one, other) => Number(one.title) - Number(other.title)),
    ...all.filter((section) => !isDigit(section)),
  ];
}
