import { useAuthBoundStore } from 'packages/auth';
import { BottomSheetService } from 'packages/tessel-ui';
import { lazy, Suspense } from 'react';
import { Keyboard } from 'react-native';

const KYCRenewalBottomSheet = lazy(() => import('./KYCRenewalBottomSheet'));

export type RenewalSheetOptions = {
  /** The customer cannot go on without the renewal. */
  isHardBlock: boolean;
  needKTPReUpload: boolean;
};

/** What the exchange wants to be renewed; it stands in the customer's own record. */
export const renewalScopes = () =>
  useAuthBoundStore.getState().auth.user?.kyc_data?.additional_rule?.renewal_rule?.scopes ?? [];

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
