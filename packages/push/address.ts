import { pushMessaging } from 'packages/platform/messaging/push';
import { defaultKVStore, whenCustomerLeaves } from 'packages/storage';

/** Outlives a start of the app: without a connection the service can't be told. */
const TO_DROP = 'push_address_to_drop';

let dropping: Promise<void> | undefined;

const drop = async () => {
  await pushMessaging.deleteToken();
  defaultKVStore.delete(TO_DROP);
};

/** The device's address for push messages. One that the last customer was reached at is given up before. */
export async function getAddress(): Promise<string | undefined> {
  if (defaultKVStore.getBoolean(TO_DROP)) {
    dropping ??= drop().finally(() => {
      dropping = undefined;
    });
    await dropping;
  }
  return pushMessaging.getToken();
}

const listeners = new Set<() => void>();

/** Calls back when a customer has left, and the address with them. */
export function onAddressLeft(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

// The exchange, and whoever else knows it, would go on sending their messages there.
whenCustomerLeaves(() => {
  defaultKVStore.set(TO_DROP, true);
  for (const listener of listeners) listener();
});
