import { getAllFlags, setEnabled } from 'packages/flags';
import { useCallback, useEffect, useState } from 'react';

/** A copy of the local flags, which nothing else on the screen changes. */
export function useFeatureFlags() {
  const [flags, setFlags] = useState(getAllFlags);
  const refreshFlags = useCallback(() => setFlags(getAllFlags()), []);
  useEffect(refreshFlags, [refreshFlags]);

  const toggleFlag = (key: string) => {
    const flag = flags[key];
    if (!flag) return;
    setEnabled(key, !flag.enabled);
    refreshFlags();
  };
  return { flags, refreshFlags, toggleFlag };
}
