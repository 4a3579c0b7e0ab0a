/** When the customer was last asked to rate the app. */
export const K_STORAGE_RATING_REQUEST_TIMESTAMP = 'rating_request_timestamp';
