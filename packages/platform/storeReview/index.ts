import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Whether there is a store with a rating dialogue of its own. */
export const hasStoreReview = isAvailableAsync;

/** Offers that dialogue; the system decides whether it shows. */
export const requestStoreReview = requestReview;
