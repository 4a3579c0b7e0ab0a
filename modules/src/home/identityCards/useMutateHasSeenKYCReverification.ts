/*
 * Writes the seen flag to the device's store, then invalidates the queries under the same key so
 * that their readers ask again.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { K_STORAGE_HAS_SEEN_REVERIFY_KYC } from 'packages/config/constants';
import { defaultKVStore } from 'packages/storage';

/** Remembers that the customer has been asked to verify once more. */
export function useMutateHasSeenKYCReverification() {
  const client = useQueryClient();
  // The write is local, so it must not pause while the device is offline.
  return useMutation({
    networkMode: 'always',
    mutationFn: async (hasSeen: boolean) => defaultKVStore.set(K_STORAGE_HAS_SEEN_REVERIFY_KYC, hasSeen),
    onSuccess: () => client.invalidateQueries({ queryKey: [K_STORAGE_HAS_SEEN_REVERIFY_KYC] }),
  });
}
