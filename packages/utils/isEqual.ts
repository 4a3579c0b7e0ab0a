/** Whether two values have the same content: records, lists, maps, dates and decimals. Functions equal only themselves. */
export function isEqual(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (Object.getPrototypeOf(one) !== Object.getPrototypeOf(other)) return false;
  if (one instanceof Date) return one.getTime() === (other as Date).getTime();
  const [fields, others] = [one, other].map((value) => new Map(value instanceof Map ? value : Object.entries(value)));
  return (
    fields!.size === others!.size &&
    [...fields!].every(([name, value]) => others!.has(name) && isEqual(value, others!.get(name)))
  );
}
