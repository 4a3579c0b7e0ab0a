/*
 * Opens the renewal sheet when the server refuses a request over outdated identity data, then
 * rethrows the error. The sheet comes in through the constructor, so this code needs to know
 * nothing of the screen that draws it.
 */
import type { ApiError } from '../types';
import type { ErrorHandler } from './ErrorHandlerRegistry';

/** Refusals until the customer's identity data, identity card or both are renewed. */
export const K_KYC_RENEWAL_ERROR_TYPES = ['need_data_renewal', 'need_ktp_renewal', 'need_data_ktp_renewal'];
/** Those that also need a new photo of the card. */
export const K_KYC_RENEWAL_NEED_KTP_REUPLOAD_ERROR_TYPES = ['need_ktp_renewal', 'need_data_ktp_renewal'];

export type ShowRenewalSheet = (options: { isHardBlock: boolean; needKTPReUpload: boolean }) => void;

/**
 * An error without a response or type gives an empty text, which is in neither list.
 */
const typeOf = (error: ApiError) => error?.response?.data?.error?.type ?? '';
export const isRenewalWanted = (error: ApiError): boolean => K_KYC_RENEWAL_ERROR_TYPES.includes(typeOf(error));

export class KYCErrorHandler implements ErrorHandler {
  id = 'kyc-error-handler';
  private showRenewalSheet: ShowRenewalSheet;

  constructor(showRenewalSheet: ShowRenewalSheet) {
    this.showRenewalSheet = showRenewalSheet;
  }

  canHandle(error: ApiError): boolean {
    return isRenewalWanted(error);
  }

  handle(error: ApiError): never {
    // `need_data_renewal` gives false for the new photo, `need_data_ktp_renewal` gives true.
    this.showRenewalSheet({
      isHardBlock: true,
      needKTPReUpload: K_KYC_RENEWAL_NEED_KTP_REUPLOAD_ERROR_TYPES.includes(typeOf(error)),
    });
    throw error;
  }
}
