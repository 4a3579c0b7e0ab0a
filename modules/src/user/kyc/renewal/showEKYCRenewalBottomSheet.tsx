/*
 * Puts the keyboard away, then opens a bottom sheet whose content is loaded on first use and gets
 * the caller's options together with the sheet's own `close`.
 */
import { BottomSheetService } from 'packages/tessel-ui';
import { lazy, Suspense } from 'react';
import { Keyboard } from 'react-native';
import type { RenewalSheetOptions } from './renewalRule';

const KYCRenewalBottomSheet = lazy(() => import('./KYCRenewalBottomSheet'));

/** Asks the customer to bring the identity data up to date. */
export function showEKYCRenewalBottomSheet(options: RenewalSheetOptions): void {
  Keyboard.dismiss();
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <Suspense>
        <KYCRenewalBottomSheet {...options} close={close} />
      </Suspense>
    ),
  });
}
