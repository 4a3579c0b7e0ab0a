import { K_STORAGE_KYC_RENEWAL_TIMESTAMP } from 'packages/auth/user';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService } from 'packages/tessel-ui';
import { lazy, Suspense } from 'react';
import { Keyboard } from 'react-native';
import type { RenewalSheetOptions } from './renewalRule';

const KYCRenewalBottomSheet = lazy(() => import('./KYCRenewalBottomSheet'));

/** Asks the customer to bring the identity data up to date. */
export function showEKYCRenewalBottomSheet(options: RenewalSheetOptions): Promise<void> {
  Keyboard.dismiss();
  return BottomSheetService.show({
    // However it closes: who has been asked is left alone for a while.
    onCancelCallback: () => {
      if (!options.isHardBlock) defaultKVStore.set(K_STORAGE_KYC_RENEWAL_TIMESTAMP, new Date().toISOString());
    },
    renderContent: ({ close }) => (
      <Suspense>
        <KYCRenewalBottomSheet {...options} close={close} />
      </Suspense>
    ),
  });
}
