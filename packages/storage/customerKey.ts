import type { KeyValueStore } from 'packages/platform/keyValueStore';

const keys = new Set<string>();

/**
 * Says, where the key of a stored value is defined, that the value belongs to the customer: it is forgotten with them,
 * however they leave. Everything else stays with the device.
 */
export function customerKey<Key extends string>(key: Key): Key {
  keys.add(key);
  return key;
}

const WRITTEN = 'customer_keys';
const written = (store: KeyValueStore) => store.getString(WRITTEN)?.split('\n') ?? [];

/**
 * Keeps a list of the customer's values beside them. Code that wrote one may not be loaded again before the customer
 * leaves, and then nobody else would know of it.
 */
export const listingCustomerKeys = (store: KeyValueStore): KeyValueStore => ({
  ...store,
  set(key, value) {
    if (keys.has(key) && !written(store).includes(key)) store.set(WRITTEN, [...written(store), key].join('\n'));
    store.set(key, value);
  },
});

export function forgetCustomerValues(store: KeyValueStore): void {
  // What can't be read any more goes, too.
  const there = new Set(store.getAllKeys());
  for (const key of new Set([...written(store), ...keys, WRITTEN])) {
    if (there.has(key)) store.delete(key);
  }
}
