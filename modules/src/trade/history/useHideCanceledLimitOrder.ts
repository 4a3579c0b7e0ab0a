import { K_STORAGE_IS_CANCELED_LIMIT_ORDER_HIDDEN } from 'packages/config/constants';
import { defaultKVStore } from 'packages/storage';
import { useState } from 'react';

/** Whether lists of trades leave out what came to nothing. They do until the customer says otherwise. */
export function useHideCanceledLimitOrder() {
  const [isHidden, setIsHidden] = useState(
    () => defaultKVStore.getBoolean(K_STORAGE_IS_CANCELED_LIMIT_ORDER_HIDDEN) ?? true,
  );
  const toggle = () => {
    defaultKVStore.set(K_STORAGE_IS_CANCELED_LIMIT_ORDER_HIDDEN, !isHidden);
    setIsHidden(!isHidden);
  };
  return [isHidden, toggle] as const;
}
