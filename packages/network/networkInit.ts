/*
 * Hands three error handlers to `Network.errorHandlers` in one go, with the renewal sheet passed
 * in as a callback.
 */
import { BadAuthErrorHandler } from './errors/BadAuthErrorHandler';
import { DefaultErrorHandler } from './errors/DefaultErrorHandler';
import { KYCErrorHandler, type ShowRenewalSheet } from './errors/KYCErrorHandler';
import { Network } from './Network';

let isReady = false;

type FromFeatures = { showEKYCRenewalBottomSheet: ShowRenewalSheet };

/** Called once at start-up, with what requests need of features. */
export function networkInit({ showEKYCRenewalBottomSheet }: FromFeatures): void {
  // A repeated call registers nothing, and its callback is dropped: the first one stays in use.
  if (isReady) return;
  isReady = true;
  Network.errorHandlers.registerBulk([
    new KYCErrorHandler(showEKYCRenewalBottomSheet),
    new BadAuthErrorHandler(),
    new DefaultErrorHandler(),
  ]);
}
