import { defaultKVStore } from 'packages/storage';
import { useEffect, useState } from 'react';

const K_ASYNC_STORAGE_ADDRESS_BOOK_PREVIEW = '_address_book_preview';

/** On the first visit rows show by themselves that they can be swiped. */
export function useIsSwipeNew(): boolean {
  const [isNew] = useState(() => !defaultKVStore.getString(K_ASYNC_STORAGE_ADDRESS_BOOK_PREVIEW));
  useEffect(() => defaultKVStore.set(K_ASYNC_STORAGE_ADDRESS_BOOK_PREVIEW, 'true'), []);
  return isNew;
}
