import type { StoreApi } from 'zustand';
import { forgetCustomerValues } from './customerKey';
import { defaultKVStore } from './defaultKVStore';
import { encryptedKVStore } from './encryptedKVStore';

const steps = new Set<() => unknown>();

/** For what a customer leaves in a place of its own, such as a kit: `customerKey` and the helpers below forget alone. */
export const whenCustomerLeaves = (forget: () => unknown): void => void steps.add(forget);

/** A store that belongs to the customer, or only some of its parts: it starts anew with the next one. */
export function customerStore<State extends object, Store extends StoreApi<State>>(
  store: Store & StoreApi<State>,
  parts?: (keyof State)[],
): Store {
  whenCustomerLeaves(() => {
    const start = store.getInitialState();
    if (!parts) return store.setState(start, true);
    store.setState(Object.fromEntries(parts.map((part) => [part, start[part]])) as Partial<State>);
  });
  return store;
}

/** A variable of a module that belongs to the customer. */
export function customerMemory<Value>(start: () => Value): { current: Value } {
  const memory = { current: start() };
  whenCustomerLeaves(() => {
    memory.current = start();
  });
  return memory;
}

/**
 * Forgets all that the last customer has left on this device. Every log-out calls it, and every log-in before anybody
 * knows the new customer: whoever was locked out has never logged out. All but the device's key pair is gone at once, and
 * no step keeps the others from theirs.
 */
export async function forgetCustomer(): Promise<void> {
  const running = [...steps].map(async (forget) => forget());
  // After the stores, as some save what they start with.
  forgetCustomerValues(defaultKVStore);
  forgetCustomerValues(encryptedKVStore);
  await Promise.allSettled(running);
}
