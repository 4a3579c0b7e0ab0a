import { defaultKVStore } from 'packages/storage';
import { useState } from 'react';

/** Kept for the device, as the hiding of balances is: it stays when the customer leaves. */
const KEY = 'ASYNC_STORAGE_WALLET_HIDE_ZERO_BALANCE';

/** Whether the list leaves out what the customer does not hold. */
export function useHideZeroBalance() {
  const [isHidden, setIsHidden] = useState(() => Boolean(defaultKVStore.getString(KEY)));
  const hide = (next: boolean) => {
    if (next) defaultKVStore.set(KEY, 'true');
    else defaultKVStore.delete(KEY);
    setIsHidden(next);
  };
  return [isHidden, hide] as const;
}
