type PlainObject = Record<string, unknown>;

/** Records and parsed JSON; not lists, dates, maps or instances of a class. */
const isPlainObject = (value: unknown): value is PlainObject => {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
};

/** Both objects in one, the source winning; only plain objects are merged inside, and neither input changes. */
export function deepMerge<Target extends object, Source extends object>(
  target: Target,
  source: Source,
): Target & Source {
  const merged = { ...target } as PlainObject;
  for (const [key, value] of Object.entries(source)) {
    const old = merged[key];
    merged[key] = isPlainObject(old) && isPlainObject(value) ? deepMerge(old, value) : value;
  }
  return merged as Target & Source;
}
