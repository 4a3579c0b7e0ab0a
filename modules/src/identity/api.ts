import type { KYCAnswer } from 'packages/auth';
import type { FetchConfig } from 'packages/network';

export const fetchKYC = (): FetchConfig<{ payload?: Partial<KYCAnswer> | null }> => ({
  method: 'GET',
  url: '/v1/kyc',
  showSnackbarOnError: false,
});
