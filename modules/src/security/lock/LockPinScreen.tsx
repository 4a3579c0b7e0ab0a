/*
 * Locks the app and lets the customer back in with the PIN or with biometrics. A typed PIN is
 * compared on the device before the log-in request goes out, signed with the device's key. A good
 * answer puts the user into the auth store; a failed one is tracked, and the invalid-permission
 * refusal leads through a popup to a log-out. A customer who has forgotten the PIN can open the
 * full log-in from here instead.
 */
import { useQueryClient } from '@tanstack/react-query';
import { lock, useAuthActions, useAuthBoundStore, useIsAppLocked } from 'packages/auth';
import { isPinMatch } from 'packages/auth/credentials';
import { PopupService } from 'packages/components';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useHoldCustomer } from 'packages/navigation/browserBack';
import { type ApiError, reasonOf } from 'packages/network';
import { useBackKey } from 'packages/platform/backKey';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_LOCK_PIN_CLICK_LOGIN_AGAIN } from 'packages/tracking/events';
import { useEffect } from 'react';
import { useMutateUpdateDevice } from '../device/queries';
import { PatternPage } from '../PatternPage';
import { PinKeyboardInAppForm } from '../pin/PinKeyboardInAppForm';
import { type PinLoginAnswer, useMutateLoginPin } from './useMutateLoginPin';
import { useTrackingLoginPinError } from './useTrackingLoginPinError';

const K_ERROR_MESSAGE_INVALID_PERMISSION = 'invalid permission';

/** Nothing of the signed-in app stays behind or above the lock, and the back button does not lead around it. */
function useLockedApp() {
  const queryClient = useQueryClient();
  useHoldCustomer(useIsAppLocked());
  // From the log-in above it the key still leads back here.
  useBackKey(() => {});
  // Runs once per mounted screen, as long as the query client stays the same. The clean-up marks
  // the cached queries as stale when the screen goes, so data loaded before the lock is not taken
  // as current after it.
  useEffect(() => {
    lock();
    void BottomSheetService.hide();
    void PopupService.hide();
    return () => void queryClient.invalidateQueries();
  }, [queryClient]);
}

/** Where a customer comes back to the app with the PIN. */
export default function LockPinScreen() {
  const { t } = useTranslation();
  const tracking = useTracking();
  const { logout } = useAuthActions();
  const { mutate: updateDevice } = useMutateUpdateDevice();
  const { trackError } = useTrackingLoginPinError();
  useLockedApp();

  // Reads the store when the answer arrives instead of subscribing to it. The device is updated
  // only when the server has flagged its token, and after the user is set.
  const enter = (user: PinLoginAnswer) => {
    useAuthBoundStore.getState().auth.setUser(user);
    if (user.invalid_fcm_token) updateDevice();
  };

  const explain = (error: ApiError | undefined) => {
    // Whoever has gone back from the codes knows why.
    if (!error) return;
    // A failure without a response has no body: the comparison below then sees undefined, and the
    // function ends after the tracking. Case is dropped first, so "Invalid Permission" matches as
    // well.
    const body = error.response?.data;
    void trackError(JSON.stringify({ code: body?.error?.code, message: reasonOf(error) }));
    // Every other end of a log-in has had its popup from the request itself.
    if (body?.message?.toLowerCase() !== K_ERROR_MESSAGE_INVALID_PERMISSION) return;
    void PopupService.show({
      title: t('login_expired_popup.title'),
      description: t('login_expired_popup.message'),
      confirmText: t('login_expired_popup.button.ok'),
      showCancel: false,
      // The reset waits for the log-out, so the log-in screen does not open while the old session
      // still stands.
      onClose: () => void logout().then(() => navigationService.reset('LoginScreen')),
    }).catch(() => {});
  };

  const { mutateAsync: login, isPending } = useMutateLoginPin();
  // The pad opens its own loading popup only for a typed PIN; this one covers a log-in by
  // biometrics too.
  useLoadingPopup(isPending);
  // With both handlers in one then, an exception thrown by enter is not explained as a failed
  // log-in. The pad awaits the returned promise.
  const unlock = () => login().then(enter, explain);

  const loginAgain = () => {
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_LOCK_PIN_CLICK_LOGIN_AGAIN);
    void navigationService.navigate('LoginScreen');
  };

  return (
    <PatternPage
      testID="lock_pin_screen"
      title={t('enter_pin.title')}
      titleTestID="lbl-create-your-pin"
      below={
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center">
          <Text variant="label14" color="inkTertiary">
            {t('enter_pin.label.forget_pin')}
          </Text>
          <Button variant="text-button" px="xxs" onPress={loginAgain} testID="btn-login-again">
            {t('enter_pin.button.login_again')}
          </Button>
        </Box>
      }
    >
      <PinKeyboardInAppForm
        enableBiometric
        prefixTestID="digit"
        validate={(pin) => (isPinMatch(pin) ? null : t('home.create_pin.hint_mismatch'))}
        onSubmit={unlock}
      />
    </PatternPage>
  );
}
