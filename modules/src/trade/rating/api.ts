import { request, type SilentFetchConfig } from 'packages/network';
import { flag } from 'packages/network/form';
import { customerKey } from 'packages/storage';

/** When the customer last said what they think of the app. */
export const K_STORAGE_RATING_REQUEST_TIMESTAMP = customerKey('rating_request_timestamp');

/** What leads to the question. */
export type RatingTrigger = 'buy-crypto' | 'sell-crypto';

export type RatingAnswer =
  | { is_rate: false; rate: null }
  | {
      is_rate: true;
      rate: {
        device_os: string;
        event_type: RatingTrigger;
        like_rate: boolean;
        message?: string;
        /** The area of the app. */
        product_page: string;
      };
    };

export const getRatingCheck = () =>
  request({
    url: '/v3/rating/check',
    // Nobody waits for it, and the trade that it follows went well.
    showSnackbarOnError: false,
    answer: { data: { eligible: flag } },
  });

export const postRating = (payload: RatingAnswer, silent: boolean): SilentFetchConfig => ({
  method: 'POST',
  url: '/v3/rating',
  data: { payload },
  silent,
  isTrackErrorEnabled: true,
});
