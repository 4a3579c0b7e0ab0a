/** A browser has no store. A build that speaks to the sandbox acts as if, so that the way there can be seen. */
export const hasStoreReview = async () => process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL !== undefined;

export const requestStoreReview = async () => {};
