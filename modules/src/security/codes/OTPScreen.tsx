/*
 * Asks for the code sent to the customer and adds it to the request that is waiting in
 * fetchParams. The same form, with the code field, the button for another code and sometimes a way
 * to change the number, stands either on the plain page or on that of the identity verification.
 * Entering a full code runs confirm through the field's validatePin. Sending again goes through
 * useAnotherCode, which also supplies the channel and the seconds left.
 */
import { timerFormat } from 'modules/shared/controls/timerFormat';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { getChannelLabel, isChangeNumberRequestRecent } from 'packages/auth/user';
import { deepMerge, isUseAPIV3, OTPStrategies, useFetch } from 'packages/network';
import { Button, SnackbarService, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_INPUT_OTP_SCREEN_CLICK_CHANGE_NUMBER_BUTTON,
  K_TRACKING_DOVRA_PAGE_INPUT_OTP_SCREEN_CLICK_RESEND_BUTTON,
} from 'packages/tracking/events';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { SignInPage } from '../signIn/SignInPage';
import { BottomSheetPhoneNumberOTPSelection } from './BottomSheetPhoneNumberOTPSelection';
import { CodeCellInput, type CodeInput } from './CodeCellInput';
import { IdentityCodePage } from './IdentityCodePage';
import { useAnotherCode } from './useAnotherCode';
import { useMutateSendOTP } from './useMutateSendOTP';
import { useStepUp } from './useStepUp';

/**
 * Handed to useAnotherCode as the pause; the button stays disabled while seconds are left and
 * shows them.
 */
const RESEND_AFTER_S = 30;

/** Asks for the code that the customer was sent. */
export default function OTPScreen() {
  const { t, route, navigationService } = useCommonProps<'OTPScreen'>();
  const tracking = useTracking();
  const [otp, setOtp] = useState('');
  // Needed to reach restart from outside, once another code has been sent.
  const codeInput = useRef<CodeInput>(null);
  const { fetchParams, errorCode, email, phoneNumber, maskedIdentifier = '' } = route.params ?? {};
  const { action, channel: first, resendFn } = route.params ?? {};
  const isIdentity = fetchParams?.otpType === 'ekyc';
  const isLogin = fetchParams?.otpStrategy === OTPStrategies.LOGIN_API;

  // Decides where the body carries the code: { payload: { otp: '123456' } } in these three cases,
  // { otp: '123456' } in the others. The error code matters for requests that are not version 3
  // but still expect the wrapping.
  const isWrapped = isUseAPIV3(fetchParams) || errorCode === 'err_request_need_otp' || isLogin;
  // The snackbar is off because CodeCellInput shows the failure under the cells.
  const { confirm } = useStepUp(
    useFetch((code: string) =>
      deepMerge(fetchParams!, {
        showSnackbarOnError: false,
        data: isWrapped ? { payload: { otp: code } } : { otp: code },
      }),
    ),
  );
  const { mutateAsync: sendOTP } = useMutateSendOTP();
  // A resendFn from the route takes the place of the general mutation, for callers whose code has
  // to be asked for in their own way.
  const { channel, seconds, sendAnother } = useAnotherCode({
    channel: first,
    pause: RESEND_AFTER_S,
    send: resendFn ?? sendOTP,
    // The sheet gets only the masked identifier, even where the route has the full number.
    renderChoice: (choice) => (
      <BottomSheetPhoneNumberOTPSelection {...choice} action={action} phoneNumber={maskedIdentifier} />
    ),
    // Takes away the message about the old code and brings back the focus, which onResend gave up
    // by closing the keyboard.
    onSent: () => codeInput.current?.restart(),
    sentText: isIdentity ? 'kyc.verification.snackbar.otp_resend_to' : undefined,
  });

  const onResend = () => {
    Keyboard.dismiss();
    sendAnother();
    // Carries the channel in use at the press, not one that is picked afterwards.
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_INPUT_OTP_SCREEN_CLICK_RESEND_BUTTON, { channel, email, phoneNumber });
  };
  const changeNumber = () => {
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_INPUT_OTP_SCREEN_CLICK_CHANGE_NUMBER_BUTTON, {
      channel,
      email,
      phoneNumber,
    });
    // After a recent request the customer gets a notice and stays here. The press has been tracked
    // by then either way.
    if (isChangeNumberRequestRecent(email ?? '')) {
      SnackbarService.show({ type: 'danger', description: t('account.change_number.snackbar') });
      return;
    }
    // Without the number, which that page asks for: whoever knows the password alone must not learn it.
    void navigationService.navigate('RequestChangeNumberMainScreen', { userEmail: email ?? '' });
  };

  // Kept in one place, so that both pages below share the field, its ref and the buttons.
  // Confirming counts as right whenever it does not throw, whatever it returns; a refused code
  // reads 'Invalid OTP', and a broken connection gets its own text.
  const form = (
    <>
      <CodeCellInput
        ref={codeInput}
        value={otp}
        onChange={setOtp}
        validatePin={(code) => confirm(code).then(() => true)}
        errorText="Invalid OTP"
        secureTextEntry={false}
      />
      <Button variant="tertiary" disabled={seconds > 0} onPress={onResend} testID="btn-resend-otp">
        {`${t('otp.button.resend_otp')} ${seconds > 0 ? `(${timerFormat(seconds)})` : ''}`}
      </Button>
      {isLogin && phoneNumber ? (
        <Button variant="underlined-button" onPress={changeNumber} testID="btn-change-phone-number">
          {t('login.phone_change.label')}
        </Button>
      ) : null}
    </>
  );

  // True only when fetchParams exists, which is why its data can be read here without a check.
  if (isIdentity) {
    return (
      <IdentityCodePage channel={channel} sentTo={fetchParams.data} maskedIdentifier={maskedIdentifier}>
        {form}
      </IdentityCodePage>
    );
  }
  // The line above the field joins channel and identifier with a dash and drops the dash when one
  // of them is empty.
  return (
    <SignInPage
      testID="otp_screen"
      title={t('otp.title')}
      titleTestID="lbl-otp-verification"
      subtitle={t('otp.label.please_type_code')}
    >
      <Text variant="label14" fontFamily="Inter-SemiBold" mb="xl">
        {[getChannelLabel(channel), maskedIdentifier].filter(Boolean).join(' - ')}
      </Text>
      {form}
    </SignInPage>
  );
}
