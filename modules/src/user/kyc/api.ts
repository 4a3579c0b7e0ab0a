/*
 * Describes the request for the customer's verification record, whose payload may be null or
 * absent.
 */
import type { KYCData } from 'packages/auth';
import type { FetchConfig } from 'packages/network';

type KYCAnswer = { payload?: { kyc_data: KYCData | null; status: string; reason: string } | null };

export const fetchKYC = (): FetchConfig<KYCAnswer> => ({ method: 'GET', url: '/v1/kyc', showSnackbarOnError: false });
