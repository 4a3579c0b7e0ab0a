import { focusManager } from '@tanstack/react-query';
import { CampaignTrackingHandler, NotificationHandler } from 'modules/notification/public';
import { useAfterSignIn, VerifyEmailAddressModal } from 'modules/security/public';
import { Widget } from 'modules/widget/public';
import { useIsAppLocked } from 'packages/auth';
import { navigationService } from 'packages/navigation';
import { routesOpenWhileLocked } from 'packages/navigation/guestOnlyRoutes';
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useAppMaintenancePoll } from '../navigation/guards/appMaintenance';
import { useReportMissingDeviceId } from './useReportMissingDeviceId';
import { useProKYCApprovedListener, useTrackPerpsKYCStatus } from './verificationListeners';

/** Server data is refreshed when the customer comes back to the app. */
function useQueryAppState() {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => focusManager.setFocused(state === 'active'));
    return () => subscription.remove();
  }, []);
}

async function lockPageInView() {
  const navigator = await navigationService.getNavigator();
  if (routesOpenWhileLocked.has(navigator.getCurrentRoute()?.name ?? '')) return;
  await navigationService.reset('LockPinScreen');
}

/**
 * A log-in that the server no longer accepts leaves the PIN in place: the customer unlocks instead of starting over. An
 * app that starts locked opens on the lock screen by itself.
 */
function useLockScreen() {
  const isLocked = useIsAppLocked();
  const wasLocked = useRef(isLocked);
  useEffect(() => {
    if (isLocked && !wasLocked.current) void lockPageInView();
    wasLocked.current = isLocked;
  }, [isLocked]);
}

const Nothing = () => null;

export function RootListeners() {
  useQueryAppState();
  useLockScreen();
  useAfterSignIn();
  useAppMaintenancePoll();
  useReportMissingDeviceId();
  useTrackPerpsKYCStatus();
  useProKYCApprovedListener();
  return (
    <>
      <CampaignTrackingHandler />
      <Widget widgetName="app_force_update" LoadingComponent={Nothing} />
      <VerifyEmailAddressModal />
      <NotificationHandler />
    </>
  );
}
