/*
 * Keeps a short list of searched codes in the key-value store and mirrors it in React state, so
 * that each change is both saved and shown.
 */
import { readerOf, text } from 'packages/network/form';
import { defaultKVStore } from 'packages/storage';
import { useCallback, useState } from 'react';

const LENGTH = 5;

const readCodes = readerOf([text]);

function load(key: string): string[] {
  try {
    return readCodes(JSON.parse(defaultKVStore.getString(key) ?? '[]')) ?? [];
  } catch {
    // Broken JSON ends here; a missing entry or a refused shape becomes an empty list above.
    return [];
  }
}

/** The assets that were searched for on this device, the latest first. */
export function useSearchHistoryList({ storageKey }: { storageKey: string }) {
  const [searchHistorySymbols, keep] = useState(() => load(storageKey));
  const addSearchHistory = useCallback(
    (symbol: string) => {
      // Starts from the store, not from the state, so that codes saved by another user of the same
      // key survive. Filtering before the cut keeps a repeated code from costing a place.
      const codes = [symbol, ...load(storageKey).filter((code) => code !== symbol)].slice(0, LENGTH);
      defaultKVStore.set(storageKey, JSON.stringify(codes));
      keep(codes);
    },
    [storageKey],
  );
  return {
    searchHistorySymbols,
    addSearchHistory,
    clearHistory() {
      defaultKVStore.delete(storageKey);
      keep([]);
    },
  };
}
