import { request } from 'packages/network';
import { kycData } from 'packages/network/customer';
import { maybe, orNull, text } from 'packages/network/form';

export const fetchKYC = () =>
  request({
    method: 'GET',
    url: '/v1/kyc',
    showSnackbarOnError: false,
    // Null stands for a customer without a record.
    answer: { payload: orNull({ kyc_data: maybe(kycData), status: maybe(text), reason: maybe(text) }) },
  });
