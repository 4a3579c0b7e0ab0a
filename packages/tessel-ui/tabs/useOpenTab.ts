import { useState } from 'react';

/**
 * Which tab is open, as its place among tabs that may come and go with a refresh. What is kept is its key; when that tab has
 * gone, the first one opens.
 */
export function useOpenTab(keys: readonly string[], first = 0): [place: number, open: (place: number) => void] {
  const [key, setKey] = useState(keys[first]);
  return [Math.max(0, keys.indexOf(key ?? '')), (place) => setKey(keys[place])];
}
