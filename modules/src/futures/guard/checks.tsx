/*
 * Decides from a customer's verification record whether a futures trade may go ahead, and opens
 * one bottom sheet when it may not. The identity rule is tried first, then the futures status; the
 * first obstacle found supplies the sheet. The boolean goes back to the caller at once, without
 * waiting for the sheet to close.
 */
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import type { PerpsKYCRecord } from '../kyc/record';
import { K_STORAGE_PERPS_DEMO_COMPLETED } from '../kyc/storageKeys';
import { isOldEnough } from './age';
import { PerpsKYCBlockerBottomSheet } from './PerpsKYCBlockerBottomSheet';
import {
  BottomSheetAgeGuard,
  PerpsDemoBlockerBottomSheet,
  PerpsKYCFailedBottomSheet,
  PerpsKYCPendingBottomSheet,
} from './sheets';

/** Whether this customer may trade futures. Who may not is shown what is missing. */
export function mayTradeFutures({ kyc_data, kyc_futures }: PerpsKYCRecord): boolean {
  const missing = whatIsMissing(kyc_data, kyc_futures);
  if (missing) void BottomSheetService.show({ renderContent: ({ close }) => missing(close) });
  return !missing;
}

function whatIsMissing(
  identity: PerpsKYCRecord['kyc_data'],
  futures: PerpsKYCRecord['kyc_futures'],
): ((close: () => void) => ReactNode) | undefined {
  // Tested before the status, so even an approved customer whose id_type is 'PASSPORT' ends here;
  // lower-casing makes the match ignore case.
  if (!isOldEnough(identity?.dob) || identity?.id_type?.toLowerCase() === 'passport') {
    return (close) => <BottomSheetAgeGuard onClose={close} />;
  }
  const verify = (close: () => void) => () => {
    close();
    void navigationService.navigate('PerpsKYCMainScreen');
  };
  const status = futures?.status;
  // The demo flag counts only while there is no status: a 'drafted' customer who never practiced
  // goes on to the next branch.
  if (!status && !defaultKVStore.getBoolean(K_STORAGE_PERPS_DEMO_COMPLETED)) {
    return (close) => <PerpsDemoBlockerBottomSheet onClose={close} />;
  }
  if (!status || status === 'drafted') {
    return (close) => <PerpsKYCBlockerBottomSheet onClose={close} onConfirm={verify(close)} />;
  }
  if (status === 'pending') return (close) => <PerpsKYCPendingBottomSheet onConfirm={close} />;
  if (status === 'rejected') {
    const reason = futures?.verification_notes ?? '';
    return (close) => <PerpsKYCFailedBottomSheet onClose={close} onConfirm={verify(close)} reason={reason} />;
  }
  // A status not handled above, such as 'approved', blocks nothing.
  return undefined;
}
