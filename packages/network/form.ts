import { readDecimalText } from 'packages/utils/readAmount';

/**
 * What comes from outside is read once, where it comes in, by a form that looks like it; its type follows from the form:
 *
 *     const order = {
 *       order_id: text,                         // has to be there: without it nobody can read the order
 *       type: oneOf('buy', 'sell'),
 *       status: word<'open' | 'done'>(),        // one of these, or a word that came later
 *       base_amount: amount,                    // "0.5", whether it was written as a text or as a number
 *       is_promo: flag,                         // false where it is left out
 *       note: maybe(text),                      // undefined where it is left out
 *       fills: maybe([{ price: amount }]),      // an empty list where it is left out
 *       fees: mapOf({ percentage: number }),    // { BTC: { percentage: 1 }, … }
 *     };
 *     export type Order = Formed<typeof order>;
 *
 *     export const getOrders = (currency: string) =>
 *       request({ url: '/v3/orders', params: { currency }, answer: { data: { orders: [order] } } });
 *
 * An entry of a list or a map that can't be read is left out alone, unless the list is `allOf` its entries. An answer that
 * lacks anything else has failed: so name as needed what a page can't do without, and as `maybe` the rest. A list that
 * customers would take for "none" is a `maybe` only where the exchange is known to leave out an empty one, and a record of
 * money that may be left out is `soundIfThere`.
 *
 * Messages of a stream are read the same way: `const readTick = readerOf({ s: text, p: amount })`, once, and then
 * `readTick(message)`, which is undefined for what can't be read. What a query keeps for the next start of the app,
 * which may be a later version, it reads again by `meta: { persist: [order] }`. For what has a way of its own, a function
 * from `unknown` to a value, or to undefined, is a form too.
 */
export type Form = Reader<unknown> | readonly Form[] | { readonly [field: string]: Form };

/** Undefined stands for what can't be read. */
export type Reader<Value> = (value: unknown) => Value | undefined;

/** What may be left out of a record. */
type Optional<Value> = Reader<Value> & { isOptional: true; isSound?: true };
/** Can be empty, and is that where it may be left out. */
type Collection<Value> = Reader<Value> & { empty: object };

type OptionalIn<F> = { [Field in keyof F]: F[Field] extends { isOptional: true } ? Field : never }[keyof F];
type Flat<Record> = { [Field in keyof Record]: Record[Field] } & {};

export type Formed<F> =
  F extends Reader<infer Value>
    ? Exclude<Value, undefined>
    : F extends readonly (infer Entry)[]
      ? Formed<Entry>[]
      : Flat<
          { -readonly [Field in Exclude<keyof F, OptionalIn<F>>]: Formed<F[Field]> } & {
            -readonly [Field in OptionalIn<F>]?: Formed<F[Field]>;
          }
        >;

export const text: Reader<string> = (value) =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : undefined;

const PLAIN_DECIMAL = /^-?\d+(\.\d+)?$/;

/** A decimal text, ready for `bn`: never a floating-point number. */
export const amount: Reader<string> = (value) => {
  const written = text(value);
  return written === undefined || PLAIN_DECIMAL.test(written) ? written : readDecimalText(written)?.toFixed();
};

/** For counts, days and the like; money is an `amount`. */
export const number: Reader<number> = (value) =>
  typeof value === 'number' ? value : readDecimalText(text(value))?.toNumber();

export const flag: Reader<boolean> = (value) => value === true;

/** Goes on as it came, and back to the exchange, say; nobody here looks into it. */
export const anything: Reader<unknown> = (value) => value;

/** One of the words that the app knows; what says another can't be read. */
export const oneOf =
  <Word extends string>(...words: Word[]): Reader<Word> =>
  (value) =>
    words.includes(value as Word) ? (value as Word) : undefined;

/** A word out of a list that grows: whoever switches on it must have an answer to one that isn't known yet. */
export const word = <Known extends string>() => text as Reader<Known | (string & {})>;

/** Null where the exchange says that there is none, which a query can keep. */
export function orNull<const F extends Form>(form: F): Reader<Formed<F> | null> {
  const read = readerOf(form);
  return (value) => (value === null ? null : read(value));
}

/** A record whose fields are keys, such as codes of coins. */
export function mapOf<const F extends Form>(form: F) {
  const readEntry = readerOf(form);
  const read = (value: unknown) => {
    if (!isRecord(value)) return undefined;
    const keys = Object.keys(value);
    const map: Record<string, Formed<F>> = {};
    let isAnyRead = false;
    for (const key of keys) {
      const entry = readEntry(value[key]);
      if (entry === undefined) continue;
      map[key] = entry;
      isAnyRead = true;
    }
    return isAnyRead || !keys.length ? found(map) : undefined;
  };
  return Object.assign(read, { empty: {} });
}

type Maybe<F> = F extends readonly unknown[] | { empty: object } ? Reader<Formed<F>> : Optional<Formed<F>>;

/** May be left out: a list or a map is empty then, everything else undefined. */
export function maybe<const F extends Form>(form: F): Maybe<F> {
  const read = readerOf(form) as Reader<unknown> | Collection<unknown>;
  // An odd value is read as none. Only for a list or a map does that mean an empty one.
  if ('empty' in read) return ((value: unknown) => read(value ?? read.empty)) as Maybe<F>;
  const readIfThere = (value: unknown) => found(value === undefined || value === null ? undefined : read(value));
  return Object.assign(readIfThere, { isOptional: true }) as unknown as Maybe<F>;
}

/** As `maybe` for money, where an odd value is not as good as none: what is there has to be readable. */
export function soundIfThere<const F extends Form>(form: F): Optional<Formed<F>> {
  const read = readerOf(form);
  const readIfThere = (value: unknown) => (isLeftOut(value) ? found(undefined) : read(value));
  return Object.assign(readIfThere, { isOptional: true, isSound: true } as const);
}

/** A value of ours where there is none that can be read. */
export function or<const F extends Form>(form: F, standard: NoInfer<Formed<F>>): Reader<Formed<F>> {
  const read = readerOf(form);
  return (value) => found(read(value) ?? standard);
}

/** As `maybe`, where an empty list or map would say something else than none at all: undefined where it is left out. */
export function ifTold<const F extends Form>(form: F): Optional<Formed<F>> {
  const read = readerOf(form);
  return maybe((value: unknown) => read(value)) as unknown as Optional<Formed<F>>;
}

/** An amount may also be left empty. */
const isLeftOut = (value: unknown) => value === undefined || value === null || value === '';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Where the latest reading has failed: "data.orders.order_id". */
let lacking = '';

/** A value that could be read clears the place of an earlier failure inside it. */
function found<Value>(value: Value): Value {
  lacking = '';
  return value;
}

function listOf(readEntry: Reader<unknown>): Collection<unknown[]> {
  const read = (value: unknown) => {
    if (!Array.isArray(value)) return undefined;
    const list: unknown[] = [];
    for (const each of value) {
      const entry = readEntry(each);
      if (entry !== undefined) list.push(entry);
    }
    // A list of which no entry can be read has failed: it is not empty.
    return list.length || !value.length ? found(list) : undefined;
  };
  return Object.assign(read, { empty: [] });
}

/** A list with the number of entries that came, odd ones among them: a full page may have another one behind it. */
export function counted<const F extends Form>(entry: F): Reader<{ list: Formed<F>[]; count: number }> {
  const read = readerOf([entry]) as Reader<Formed<F>[]>;
  return (value) => {
    const list = read(value);
    return list && { list, count: (value as unknown[]).length };
  };
}

/** A list that is nothing without one of its entries: the fees of a quote, the shares of a plan. */
export function allOf<const F extends Form>(entry: F): Collection<Formed<F>[]> {
  const readSome = listOf(readerOf(entry)) as Reader<Formed<F>[]>;
  const read = (value: unknown) => {
    const list = readSome(value);
    return list?.length === (value as unknown[] | undefined)?.length ? list : undefined;
  };
  return Object.assign(read, { empty: [] });
}

function recordOf(form: { readonly [field: string]: Form }): Reader<unknown> {
  const fields = Object.keys(form);
  const readers = fields.map((field) => readerOf(form[field]!) as Reader<unknown> & Partial<Optional<unknown>>);
  return (value) => {
    if (!isRecord(value)) return undefined;
    const record: Record<string, unknown> = {};
    for (let index = 0; index < fields.length; index += 1) {
      const field = fields[index]!;
      const read = readers[index]!;
      const member = read(value[field]);
      if (member !== undefined) record[field] = member;
      else if (!read.isOptional || (read.isSound && !isLeftOut(value[field]))) {
        lacking = lacking ? `${field}.${lacking}` : field;
        return undefined;
      }
    }
    return record;
  };
}

const made = new WeakMap<object, Reader<unknown>>();

/** What reads by a form, and is made once for each: undefined for what can't be read. */
export function readerOf<const F extends Form>(form: F): Reader<Formed<F>> {
  let reader = typeof form === 'function' ? form : made.get(form);
  if (!reader) {
    reader = Array.isArray(form) ? listOf(readerOf(form[0])) : recordOf(form as { [field: string]: Form });
    made.set(form, reader);
  }
  return reader as Reader<Formed<F>>;
}

/** Reads what has to be readable, or else throws and says what is missing. */
export function read<const F extends Form>(form: F, value: unknown): Formed<F> {
  lacking = '';
  const result = readerOf(form)(value);
  if (result === undefined) throw new Error(lacking ? `no ${lacking}` : `a ${typeof value}`);
  return result;
}
