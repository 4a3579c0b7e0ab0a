import { getAppVersion } from 'packages/auth/user';
import { useQueryExperiment } from 'packages/experiments';
import { useFetch, useQuery } from 'packages/network';
import { defaultKVStore } from 'packages/storage';
import coerce from 'semver/functions/coerce';
import satisfies from 'semver/functions/satisfies';
import { getRatingCheck, K_STORAGE_RATING_REQUEST_TIMESTAMP, type RatingTrigger } from './api';

const K_IN_APP_RATING_FEATURE_MIN_APP_VERSION = '>=3.59.0';
const K_RATING_CHECK_QUERY_KEY = 'user_rating_check';

/** Whether this version of the app asks for ratings at such a moment. */
export function useIsInAppRatingEnabled(trigger: RatingTrigger): boolean {
  const { data: all } = useQueryExperiment('in-app-rating-experiment');
  const { data: own } = useQueryExperiment(`in-app-rating-feature-${trigger}`);
  const version = coerce(getAppVersion());
  const isNewEnough = version !== null && satisfies(version, K_IN_APP_RATING_FEATURE_MIN_APP_VERSION);
  return isNewEnough && all?.value === 'on' && own?.value === 'on';
}

/** Whether the customer may be asked: the exchange says so, and they haven't answered since they logged in. */
export function useCanAskForRating(trigger: RatingTrigger): boolean {
  const enabled = useIsInAppRatingEnabled(trigger);
  const fetch = useFetch(getRatingCheck);
  const { data: isEligible } = useQuery({
    queryKey: [K_RATING_CHECK_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.eligible,
    enabled,
    staleTime: 0,
    gcTime: 0,
  });
  return enabled && isEligible === true && !defaultKVStore.getString(K_STORAGE_RATING_REQUEST_TIMESTAMP);
}
