import { customerKey, defaultKVStore } from 'packages/storage';
import type { ComponentType } from 'react';
import RequestDeleteAccountSuccessScreen from './RequestDeleteAccountSuccessScreen';

const K_STORAGE_REQUEST_DELETE_ACCOUNT_SENT = customerKey('request_delete_account_sent');

export const markRequested = () => defaultKVStore.set(K_STORAGE_REQUEST_DELETE_ACCOUNT_SENT, true);

/** One request is enough: whatever leads back to a screen on the way there, it says that we have it. */
export function onceRequested(Screen: ComponentType) {
  return function ScreenUntilRequested() {
    const isSent = defaultKVStore.getBoolean(K_STORAGE_REQUEST_DELETE_ACCOUNT_SENT);
    return isSent ? <RequestDeleteAccountSuccessScreen /> : <Screen />;
  };
}
