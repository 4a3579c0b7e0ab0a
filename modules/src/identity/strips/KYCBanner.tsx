/*
 * Shows a strip that leads a customer into identity verification, or back to it after a rejection.
 * The record and status from useKYC decide whether it shows, and the stored phone flag helps to
 * decide where a press goes. The press is logged before the navigation starts.
 */
import { useAuthBoundStore, useKYC } from 'packages/auth';
import { K_STORAGE_KYC_IDENTITY_TYPE_DATA } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { IDCard } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_KYC_NAVBAR_BANNER_CLICK_BANNER } from 'packages/tracking/events';
import { Strip } from './Strip';

/** For who hasn't verified their identity yet, or must do it again. Nothing shows until that is known. */
export function KYCBanner({ fromScreen = '' }: { fromScreen?: string }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { data, status } = useKYC();
  const hasPhoneNumber = useAuthBoundStore((state) => state.auth.hasRegisterPhoneNumber);
  // A rejection counts only while no identity type is kept on the device under this key.
  const isRejected = status === 'rejected' && !defaultKVStore.getString(K_STORAGE_KYC_IDENTITY_TYPE_DATA);
  // Null means there is no record, while undefined means that it is not known yet, so the
  // comparison has to be strict.
  if (data !== null && !isRejected) return null;

  const open = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_KYC_NAVBAR_BANNER_CLICK_BANNER, fromScreen ? { activePage: fromScreen } : undefined);
    // The rejection is looked at first, so a rejected customer sees the reason even without a
    // registered phone number.
    const route = isRejected ? 'EKYCRejectedScreen' : hasPhoneNumber ? 'EKYCIdentityScreen' : 'EKYCPhoneScreen';
    void navigationService.navigate(route);
  };
  return (
    <Strip
      Icon={IDCard}
      label={t(isRejected ? 'kyc.nudge.failed.label' : 'kyc.nudge.continue.label')}
      onPress={open}
      testID="btn-kyc-banner"
    />
  );
}
