import { useQueryReferralV2Referrer } from 'modules/referral/public';
import { useCheckNotification } from 'modules/shared/screen/useCheckNotification';
import { useKYC } from 'packages/auth';
import { useMutateBiometricsPromptSeen } from 'packages/auth/credentials';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { navigationService } from 'packages/navigation';
import { useNavigateByLink, useNavigateToFeatureHome } from 'packages/navigation/links';
import { linkAfterLogIn } from 'packages/navigation/pendingLink';
import { useRef } from 'react';
import { useCanActivateBiometric } from '../biometric/useCanActivateBiometric';

/**
 * Leads a customer with a new PIN through what is still to be set up, one page after the other. Each page calls back
 * long after the PIN screen has gone, so every step reads what is true then.
 */
export function useGoOnAfterPin() {
  const canActivateBiometric = useCanActivateBiometric(true);
  const { mutateAsync: markBiometricSeen } = useMutateBiometricsPromptSeen();
  const referrer = useQueryReferralV2Referrer();
  const { canShowNotification } = useCheckNotification();
  const kyc = useKYC();
  const openHome = useNavigateToFeatureHome();
  const openLink = useNavigateByLink();

  const latest = useRef({ referrer, canShowNotification, kyc, openHome, openLink });
  latest.current = { referrer, canShowNotification, kyc, openHome, openLink };

  const goToIdentity = async () => {
    const link = linkAfterLogIn.take();
    if (link) {
      // The page itself says what its visitor still needs.
      await navigationService.resetToFeatureStack();
      return latest.current.openLink(link);
    }
    const identity = await latest.current.kyc.ask();
    if (identity?.status === '') void navigationService.resetWithFeatureStack('KYCIntroScreen');
    else latest.current.openHome();
  };
  const goToNotifications = () => {
    if (latest.current.canShowNotification) {
      void navigationService.resetWithFeatureStack('NotificationPromptScreen', { onBack: goToIdentity });
    } else void goToIdentity();
  };
  const goToReferral = async () => {
    const { data: known, refetch } = latest.current.referrer;
    const answer = known ?? (await coverWhile(() => refetch({ cancelRefetch: false }))).data;
    // Whoever may have named a friend already is not asked again.
    if (!answer || answer.data.payload?.referrer_code) goToNotifications();
    else void navigationService.resetWithFeatureStack('ReferralV2CodeEntryScreen', { onBack: goToNotifications });
  };

  return async () => {
    if (!(await canActivateBiometric())) return goToReferral();
    const onBack = async () => {
      await markBiometricSeen();
      await goToReferral();
    };
    void navigationService.reset('ActivateBiometricScreen', { onBack });
  };
}
