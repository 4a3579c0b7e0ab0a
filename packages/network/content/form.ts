/**
 * What an answer from outside is expected to look like: `{ title: 'text', order: 'number', page: [{ name: 'text' }] }`.
 * Amounts are 'text', whichever way they were written.
 */
export type Form = 'text' | 'number' | 'flag' | readonly [Form] | { readonly [field: string]: Form };

/** Lists and records are always there, if empty; a value that is missing or has another form is undefined. */
export type Formed<F> = F extends 'text'
  ? string | undefined
  : F extends 'number'
    ? number | undefined
    : F extends 'flag'
      ? boolean | undefined
      : F extends readonly [infer Entry]
        ? NonNullable<Formed<Entry>>[]
        : { -readonly [Field in keyof F]: Formed<F[Field]> };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isList = (form: Form): form is readonly [Form] => Array.isArray(form);

/** Takes from an answer what has the expected form, so that no odd answer can break whoever draws it. */
export function toForm<const F extends Form>(form: F, value: unknown): Formed<F> {
  return read(form, value) as Formed<F>;
}

function read(form: Form, value: unknown): unknown {
  if (form === 'text') return typeof value === 'number' ? String(value) : typeof value === 'string' ? value : undefined;
  if (form === 'number') return typeof value === 'number' ? value : undefined;
  if (form === 'flag') return typeof value === 'boolean' ? value : undefined;
  if (isList(form)) {
    const [entry] = form;
    const entries = Array.isArray(value) ? value : [];
    const isWhole = typeof entry === 'string' || isList(entry) ? () => true : isRecord;
    return entries
      .filter(isWhole)
      .map((each) => read(entry, each))
      .filter((each) => each !== undefined);
  }
  const record = isRecord(value) ? value : {};
  return Object.fromEntries(Object.entries(form).map(([field, inner]) => [field, read(inner, record[field])]));
}
