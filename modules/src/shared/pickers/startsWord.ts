/** Whether a word of the text begins with the search, whatever characters that has. Records need a search of their own. */
export function startsWord(item: unknown, search: string): boolean {
  if (!search) return true;
  const literally = search.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
  return typeof item === 'string' && new RegExp(`\\b${literally}`, 'i').test(item);
}
