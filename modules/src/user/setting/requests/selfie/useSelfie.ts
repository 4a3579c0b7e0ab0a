import type { Picture } from 'packages/platform/images';
import { defaultKVStore } from 'packages/storage';
import { useCallback, useMemo, useState } from 'react';

export type SelfiePhoto = Picture;

function read(storageKey: string): SelfiePhoto | undefined {
  const text = defaultKVStore.getString(storageKey);
  return text ? JSON.parse(text) : undefined;
}

/** The photo of a request. It outlives the screen, so that nobody has to take it again after a failure. */
export function useSelfie(storageKey: string) {
  const [photo, setPhoto] = useState(() => read(storageKey));
  const keep = useCallback(
    (next: SelfiePhoto) => {
      defaultKVStore.set(storageKey, JSON.stringify(next));
      setPhoto(next);
    },
    [storageKey],
  );
  const forget = useCallback(() => {
    defaultKVStore.delete(storageKey);
    setPhoto(undefined);
  }, [storageKey]);
  return useMemo(() => ({ photo, keep, forget }), [photo, keep, forget]);
}

export type Selfie = ReturnType<typeof useSelfie>;
