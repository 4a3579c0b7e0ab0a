import { customerKey, defaultKVStore } from 'packages/storage';
import { useState } from 'react';

const K_ASYNC_STORAGE_JENIUS_CASHTAG = customerKey('ASYNC_STORAGE_JENIUS_CASHTAG');

/** The cashtag that the customer has paid with last, an empty text if none. */
export function useJeniusCashtag() {
  const [cashtag, setCashtag] = useState(() => defaultKVStore.getString(K_ASYNC_STORAGE_JENIUS_CASHTAG) ?? '');
  const saveCashtag = (value: string) => {
    defaultKVStore.set(K_ASYNC_STORAGE_JENIUS_CASHTAG, value);
    setCashtag(value);
  };
  return { cashtag, saveCashtag };
}
