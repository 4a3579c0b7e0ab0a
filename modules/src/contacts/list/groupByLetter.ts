type LetterSection<Contact> = { title: string; data: Contact[] };

// One for all comparisons: to make one for each takes seconds with a thousand contacts.
const { compare } = new Intl.Collator();

const letterOf = (name: string) => ([...name][0] ?? '').toUpperCase();
const isDigit = ({ title }: LetterSection<unknown>) => /^\d$/.test(title);

/** Contacts under the first letter of their names; those that begin with a digit come first. */
export function groupByLetter<Contact>(contacts: Contact[], nameOf: (contact: Contact) => string) {
  const sections = new Map<string, LetterSection<Contact>>();
  for (const contact of [...contacts].sort((one, other) => compare(nameOf(one), nameOf(other)))) {
    const title = letterOf(nameOf(contact));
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
