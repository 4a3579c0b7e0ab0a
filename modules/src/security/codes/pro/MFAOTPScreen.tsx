/*
 * Takes the one code that was sent and repeats the blocked request with it. `CodeCellInput` gives
 * the entry to `confirm`, and `withCodes` builds and signs the request that goes out. Resending
 * runs through `useAnotherProCode`, and its button gives way to a loading circle during a check,
 * so no new code is asked for while the last one is being judged.
 */
import { useFetch } from 'modules/pro/core/public';
import { timerFormat } from 'modules/shared/controls/timerFormat';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuth } from 'packages/auth';
import { LoadingCircle } from 'packages/components/loaders/LoadingCircle';
import { Box, Button, MarkedText } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_INPUT_OTP_SCREEN_CLICK_RESEND_BUTTON } from 'packages/tracking/events';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { SignInPage } from '../../signIn/SignInPage';
import { CodeCellInput } from '../CodeCellInput';
import { maskedPhoneNumberFormat } from '../formats';
import { useStepUp } from '../useStepUp';
import { useAnotherProCode } from './useAnotherProCode';
import { withCodes } from './withCodes';

/** Asks a Pro customer for the code that was sent to their phone. */
export default function MFAOTPScreen() {
  const { t, route } = useCommonProps<'MFAOTPScreen'>();
  const tracking = useTracking();
  const { user } = useAuth();
  const [otp, setOtp] = useState('');
  const { phone_number, email = '' } = user ?? {};
  // With a phone number this reads like +628*******890. Without one the e-mail address takes its
  // place, and without a user it is empty.
  const maskedIdentifier = phone_number ? `+${maskedPhoneNumberFormat(phone_number)}` : email;

  // `isQuiet` keeps the app uncovered during the check, so `isChecking` has to show the progress
  // here. For a withdrawal it stays true after the right code, and the resend button doesn't come
  // back.
  const { confirm, isChecking } = useStepUp(
    useFetch((code: string) => withCodes(route.params, { otp_code: code })),
    { isQuiet: true, isReplacement: Boolean(route.params?.withdrawalId) },
  );
  // No `firstPause` is given, so the first wait is as long as the later ones, 30 seconds.
  const { channel, seconds, sendAnother } = useAnotherProCode(route.params ?? {});
  const onResend = () => {
    // The keyboard goes first, as `sendAnother` may open a bottom sheet.
    Keyboard.dismiss();
    sendAnother();
    // `channel` is still the way the last code went: `sendAnother` returns before a new one is
    // chosen or sent.
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_INPUT_OTP_SCREEN_CLICK_RESEND_BUTTON, { channel, maskedIdentifier });
  };

  return (
    <SignInPage testID="mfa_otp_screen" title={t('otp.title')} titleTestID="lbl-otp-verification">
      <MarkedText
        i18nKey="pro.otp.label.please_type_code"
        values={{ phone_number: maskedIdentifier }}
        marks={['plain', 'strong']}
        color="inkSecondary"
        mb="xl"
      />
      <CodeCellInput
        value={otp}
        onChange={setOtp}
        validatePin={(code) => confirm(code).then(() => true)}
        errorText="Invalid OTP"
        secureTextEntry={false}
      />
      {isChecking ? (
        <Box minHeight={44} justifyContent="center" accessible accessibilityLabel={t('loading.general')}>
          <LoadingCircle size="small" />
        </Box>
      ) : (
        <Button variant="tertiary" alignSelf="center" disabled={seconds > 0} onPress={onResend} testID="btn-resend-otp">
          {`${t('otp.button.resend_otp')} ${seconds > 0 ? `(${timerFormat(seconds)})` : ''}`}
        </Button>
      )}
    </SignInPage>
  );
}
