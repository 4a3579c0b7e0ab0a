/*
 * Takes the six digits of the authenticator app and sends them along with the request that is
 * waiting in the route's fetchParams. CodeCellInput calls validate, which gives the same promise
 * to quick repeats and otherwise starts check. A refused code opens a popup and counts as wrong,
 * while other failures are thrown on for the field to explain. Both results are tracked.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { PopupService } from 'packages/components';
import { deepMerge, isCodeRefused, isUseAPIV3, useFetch } from 'packages/network';
import { hasAppSettings, openAppSettings } from 'packages/platform/settings';
import { Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_GOOGLE_AUTH_OTP_INVALID,
  K_TRACKING_DOVRA_GOOGLE_AUTH_OTP_VALID,
} from 'packages/tracking/events';
import { steadyNow } from 'packages/utils/steadyNow';
import { useRef, useState } from 'react';
import { SignInPage } from '../signIn/SignInPage';
import { CodeCellInput } from './CodeCellInput';
import { openGauthHelp } from './openGauthHelp';
import { useStepUp } from './useStepUp';

/** The same code so soon again is the same try: keyboards and clipboards fill the field more than once. */
const SAME_TRY_MS = 2000;

/** Asks for the code that the authenticator app shows. */
export default function GOTPScreen() {
  const { t, route } = useCommonProps<'GOTPScreen'>();
  const tracking = useTracking();
  const [pin, setPin] = useState('');
  const { fetchParams } = route.params ?? {};
  // The network layer's own snackbar is off, because the popup or the text under the field tells
  // what went wrong. The shape of the body depends on the API: with version 3 the code lies in
  // payload, otherwise it is gauth_otp.
  const { confirm } = useStepUp(
    useFetch((code: string) =>
      deepMerge(fetchParams!, {
        showSnackbarOnError: false,
        data: isUseAPIV3(fetchParams) ? { payload: { code } } : { gauth_otp: code },
      }),
    ),
  );

  /** More than a wrong entry: this code often fails because the phone's clock is off. */
  const explainRefusal = async () => {
    await PopupService.show({
      title: t('settings.gauth.verification_failed.popup.title'),
      description: t('settings.gauth.verification_failed.popup.desc'),
      confirmText: t('settings.gauth.verification_failed.popup.cta_1'),
      cancelText: t('settings.gauth.verification_failed.popup.cta_2'),
      showCancel: hasAppSettings,
      // Cancelling also covers closing the popup in another way; only the button itself leads to
      // the settings.
      onCancel: (isCancelButton) => isCancelButton && void openAppSettings(),
    }).catch(() => {});
  };

  const check = async (code: string): Promise<boolean> => {
    try {
      await confirm(code);
    } catch (error) {
      tracking.logEvent(K_TRACKING_DOVRA_GOOGLE_AUTH_OTP_INVALID);
      // A broken connection says nothing of the code, so it skips the popup and rejects;
      // CodeCellInput then words the reason.
      if (!isCodeRefused(error)) throw error;
      // Waits for the popup, so the field is shaken and focused only afterwards. A popup that
      // rejects is ignored, and the entry still counts as wrong.
      await explainRefusal();
      return false;
    }
    tracking.logEvent(K_TRACKING_DOVRA_GOOGLE_AUTH_OTP_VALID);
    return true;
  };
  // Keeps the promise and not its result, so a repeat can join a check that is still running.
  const last = useRef<{ code: string; time: number; outcome: Promise<boolean> }>(undefined);
  const validate = (code: string) => {
    // Counted from the start of the check, and a repeat does not renew it: a code first entered at
    // 0 ms is joined at 1500 ms but sent again at 2500 ms. Another code is sent at once.
    const isSameTry = last.current?.code === code && steadyNow() - last.current.time < SAME_TRY_MS;
    if (!isSameTry) last.current = { code, time: steadyNow(), outcome: check(code) };
    // A repeat shares a failure too, so one refusal brings up one popup and one tracking event.
    return last.current?.outcome;
  };

  return (
    <SignInPage
      testID="gotp_screen"
      title={t('gauth.title')}
      footer={
        <Button variant="text-button" onPress={openGauthHelp} testID="btn-gauth-help">
          {t('gauth.button_problem')}
        </Button>
      }
    >
      <CodeCellInput
        value={pin}
        onChange={setPin}
        validatePin={validate}
        // The popup has said it.
        errorText=""
        secureTextEntry={false}
        withPaste
      />
    </SignInPage>
  );
}
