/*
 * Reads the customer's futures verification, checked against `perpsKYCRecord`; errors show no
 * snackbar.
 */
import { request } from 'packages/network';
import { perpsKYCRecord } from './record';

export const K_PERPS_KYC_DETAIL_QUERY_KEY = 'user_perps_kyc_detail';

export const fetchPerpsKYC = () =>
  request({
    method: 'GET',
    url: '/v3/user/kyc-futures/detail',
    showSnackbarOnError: false,
    answer: { data: perpsKYCRecord },
  });
