import { useNavigation } from '@react-navigation/native';
import { useAuth, useKYC } from 'packages/auth';
import { BottomSheetService } from 'packages/tessel-ui';
import { lazy, Suspense } from 'react';
import { useVerifyEmailAddressPopup } from '../email/VerifyEmailAddressModalProvider';
import { showAuthBlocker } from './AuthBlockerBottomSheet';

const NeedKycApprovedBottomSheetContent = lazy(() => import('./NeedKycApprovedBottomSheetContent'));

type KYCCheck = {
  canProceed: boolean;
  /** Absent when the check got no answer: the customer has been told, or has gone on to another screen. */
  emailVerified?: boolean;
  kycStatus?: string;
  kycStatusReason?: string;
};

/** For callers that decide by themselves what a customer without a verified identity may do. */
export function useKYCGuard() {
  const auth = useAuth();
  const kyc = useKYC();
  const navigation = useNavigation();

  /** Shows nothing but the wait for a state that is not known yet. */
  const checkKYCStatus = async (): Promise<KYCCheck> => {
    if (!auth.user?.email_verified) return { canProceed: false, emailVerified: false };
    const identity = await kyc.ask();
    if (!identity || !navigation.isFocused()) return { canProceed: false };
    const { status: kycStatus, reason: kycStatusReason } = identity;
    if (kycStatus === 'approved') return { canProceed: true, emailVerified: true, kycStatus };
    return { canProceed: false, emailVerified: true, kycStatus, kycStatusReason };
  };
  return { ...auth, ...kyc, checkKYCStatus };
}

export function useKYCActions() {
  const { show: askToVerifyEmail } = useVerifyEmailAddressPopup();
  return {
    /** Shows the customer what a check has found missing. */
    handleKYCStatus({ emailVerified, kycStatus, kycStatusReason }: KYCCheck): void {
      if (emailVerified === false) askToVerifyEmail();
      if (!emailVerified || kycStatus === 'approved') return;
      void BottomSheetService.show({
        renderContent: ({ close }) => (
          <Suspense>
            <NeedKycApprovedBottomSheetContent close={close} status={kycStatus} statusReason={kycStatusReason} />
          </Suspense>
        ),
      });
    },
  };
}

/** The web3 area is for verified customers. */
export function useAuthKYCW3W() {
  const { isLoggedIn, user, status, checkKYCStatus } = useKYCGuard();
  const { handleKYCStatus } = useKYCActions();
  return {
    isAuthKYCApproved: isLoggedIn && user?.email_verified === true && status === 'approved',
    /** Whether the customer may go on; who may not is shown why. */
    async validateAuthKYC(): Promise<boolean> {
      if (!isLoggedIn) {
        showAuthBlocker();
        return false;
      }
      const check = await checkKYCStatus();
      handleKYCStatus(check);
      return check.canProceed;
    },
  };
}
