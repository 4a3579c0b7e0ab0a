import { customerKey, type KeyValueStore, whenCustomerLeaves } from 'packages/storage';
import { presentCustomer } from './useAuthBoundStore';

/**
 * A stored text that its customer finds again when they come back in the running app. With their log-out it leaves the
 * device, like all that is theirs, and nobody else ever gets it.
 */
export function returningValue(store: KeyValueStore, name: string) {
  const key = customerKey(name);
  const ownerKey = customerKey(`${name}_customer`);
  const away = new Map<string, string>();
  whenCustomerLeaves(() => {
    const owner = store.getString(ownerKey);
    const text = store.getString(key);
    if (owner && text !== undefined) away.set(owner, text);
  });

  const value = {
    get(): string | undefined {
      const customer = presentCustomer();
      const brought = away.get(customer ?? '');
      if (brought === undefined) {
        // Behind the lock it is still needed by what goes on there.
        const isOwn = !customer || (store.getString(ownerKey) ?? customer) === customer;
        return isOwn ? store.getString(key) : undefined;
      }
      try {
        value.set(brought);
      } catch {
        // On a full device it stays in memory.
      }
      return brought;
    },
    set(text: string): void {
      const customer = presentCustomer();
      // Behind the lock it stays with whoever wrote it.
      if (customer) store.set(ownerKey, customer);
      store.set(key, text);
      if (customer) away.delete(customer);
    },
    delete(): void {
      away.delete(presentCustomer() ?? '');
      store.delete(key);
    },
  };
  return value;
}
