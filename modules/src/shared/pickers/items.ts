/** What can be chosen: a text, or a record that is shown by its `name`. */
export type Item = string | { name: string };

export const nameOf = (item: unknown): string =>
  String((typeof item === 'object' && item && 'name' in item ? item.name : item) ?? '');
