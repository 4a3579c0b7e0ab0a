import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Offers the store's own rating dialogue, where there is one. A failure is no concern of the customer. */
export async function askForStoreReview(): Promise<void> {
  try {
    if (await isAvailableAsync()) await requestReview();
  } catch {}
}
