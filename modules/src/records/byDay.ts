import { writeDate } from 'packages/utils/writeDate';

/** Entries under the days of the device's own calendar, in the order in which they come. */
export function byDay<Entry>(
  entries: Entry[],
  momentOf: (entry: Entry) => string | number,
): { title: string; data: Entry[] }[] {
  const days = new Map<string, Entry[]>();
  for (const entry of entries) {
    const title = writeDate(momentOf(entry), 'DD MMMM YYYY').toUpperCase();
    const day = days.get(title);
    if (day) day.push(entry);
    else days.set(title, [entry]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}
