import type { Picture } from 'packages/platform/images';
import { deletePicture, findPicture, keepPicture } from 'packages/platform/images/kept';
import { defaultKVStore } from 'packages/storage';
import { useCallback, useMemo, useState } from 'react';

export type SelfiePhoto = Picture;

/** The store holds where the photo is, and never the identity card itself. */
function read(storageKey: string): SelfiePhoto | undefined {
  const text = defaultKVStore.getString(storageKey);
  return text ? JSON.parse(text) : undefined;
}

function drop(storageKey: string): void {
  const kept = read(storageKey);
  if (kept) deletePicture(kept);
  defaultKVStore.delete(storageKey);
}

/** The photo of a request. It outlives the screen, so that nobody has to take it again after a failure. */
export function useSelfie(storageKey: string) {
  const [photo, setPhoto] = useState(() => {
    const kept = read(storageKey);
    return kept && findPicture(kept);
  });
  const keep = useCallback(
    (next: SelfiePhoto) => {
      drop(storageKey);
      defaultKVStore.set(storageKey, JSON.stringify(keepPicture(next)));
      setPhoto(next);
    },
    [storageKey],
  );
  const forget = useCallback(() => {
    drop(storageKey);
    setPhoto(undefined);
  }, [storageKey]);
  return useMemo(() => ({ photo, keep, forget }), [photo, keep, forget]);
}

export type Selfie = ReturnType<typeof useSelfie>;
