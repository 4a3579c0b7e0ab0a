import { BadAuthErrorHandler } from './errors/BadAuthErrorHandler';
import { DefaultErrorHandler } from './errors/DefaultErrorHandler';
import { KYCErrorHandler, type ShowRenewalSheet } from './errors/KYCErrorHandler';
import { Network } from './Network';
import { useFetch } from './useFetch';

let isReady = false;

/** Called once at start-up, with what the error handlers show of a feature. */
export function networkInit({ showEKYCRenewalBottomSheet }: { showEKYCRenewalBottomSheet: ShowRenewalSheet }): void {
  Network.hooks = { useFetch };
  if (isReady) return;
  isReady = true;
  Network.errorHandlers.registerBulk([
    new KYCErrorHandler(showEKYCRenewalBottomSheet),
    new BadAuthErrorHandler(),
    new DefaultErrorHandler(),
  ]);
}
