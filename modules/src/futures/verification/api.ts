/*
 * Describes the two calls that carry the whole form to the exchange: one delivers it, the other
 * answers with the terms made out for the same payload, as titled pages.
 */
import { type FetchConfig, request } from 'packages/network';
import { text } from 'packages/network/form';
import type { PerpsKYCPayload } from './answers';

export const submitPerpsKYC = (payload: PerpsKYCPayload): FetchConfig => ({
  method: 'POST',
  url: '/v3/user/kyc-futures',
  data: { payload },
  isLookedUp: true,
});

/** The terms name the customer, and hold what they have entered. */
export const fetchPerpsKYCTnC = (payload: PerpsKYCPayload) =>
  request({
    method: 'POST',
    url: '/v3/user/kyc-futures/tnc',
    data: { payload },
    answer: { data: { tnc_pages: [{ title: text, content: text }] } },
  });
