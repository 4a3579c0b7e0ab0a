import { hasStoreReview, requestStoreReview } from 'packages/platform/storeReview';
import { customerKey, defaultKVStore } from 'packages/storage';

const K_STORAGE_POSITIVE_EVENTS = customerKey('rating_positive_events');
const EVENTS_BEFORE_ASKING = 3;

/** A failure is no concern of the customer. */
async function askForStoreReview() {
  try {
    if (await hasStoreReview()) await requestStoreReview();
  } catch {}
}

/** Asks for a rating in the store when the customer has had several good moments; the system limits how often. */
export const RatingTracker = {
  handlePositiveEvent() {
    const events = (defaultKVStore.getNumber(K_STORAGE_POSITIVE_EVENTS) ?? 0) + 1;
    const isTimeToAsk = events >= EVENTS_BEFORE_ASKING;
    defaultKVStore.set(K_STORAGE_POSITIVE_EVENTS, isTimeToAsk ? 0 : events);
    if (isTimeToAsk) void askForStoreReview();
  },
};
