/*
 * Collects two codes and sends them in one request. The button runs `submit`, which gives both to
 * `confirm` from `useStepUp`; that calls the function from `useSendCodes`, which repeats the
 * blocked request with the codes in it. Resending runs beside this: `useAnotherProCode` counts
 * down and asks for another code, and leaves what was typed as it is.
 */
import { ProTextInput } from 'modules/shared/form/ProTextInput';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuth } from 'packages/auth';
import { getChannelLabel } from 'packages/auth/user';
import { explain } from 'packages/network';
import { Box, SnackbarService, Text } from 'packages/tessel-ui';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { digitsOf, maskedPhoneNumberFormat } from '../formats';
import { PasteAction, ResendAction, TwoCodesPage } from '../TwoCodesPage';
import { useStepUp } from '../useStepUp';
import { useAnotherProCode } from './useAnotherProCode';
import { useSendCodes } from './useSendCodes';

/**
 * Holds for the first resend only. After a code was sent again, the wait is `K_OTP_TIMER_SECOND`,
 * so 10 seconds at first and 30 from then on.
 */
const FIRST_WAIT_S = 10;

/** Asks a Pro customer for the code that was sent to their phone and for the one that the authenticator app shows. */
export default function MFAGauthOTPScreen() {
  const { t, route } = useCommonProps<'MFAGauthOTPScreen'>();
  const { user } = useAuth();
  const [otp, setOtp] = useState<string>();
  const [authenticatorCode, setAuthenticatorCode] = useState<string>();
  // 6281234567890 becomes +628*******890.
  const maskedIdentifier = user?.phone_number ? `+${maskedPhoneNumberFormat(user.phone_number)}` : '';

  // With a `withdrawalId`, `useStepUp` doesn't close this screen after the right code, as it
  // stands in the place of the one that asked.
  const { confirm } = useStepUp(useSendCodes(route.params, t('kyc.verification.snackbar.otp_wrong')), {
    isReplacement: Boolean(route.params?.withdrawalId),
  });
  // Without route parameters the channel is 'sms', so a resend opens the choice of channels rather
  // than sending at once, as it does for 'email'.
  const { action, channel: first = 'sms' } = route.params ?? {};
  const { channel, seconds, sendAnother } = useAnotherProCode({ action, channel: first, firstPause: FIRST_WAIT_S });

  // A second press during a check sends nothing more: `confirm` returns the promise that is
  // already running. After a failure it can be called again, with the codes still in the fields.
  const submit = async () => {
    try {
      await confirm({ otp_code: otp, authenticator_code: authenticatorCode });
    } catch (error) {
      // `confirm` rejects and leaves the telling to this screen. When `explain` has no text for
      // the error, no snackbar appears.
      const description = explain(error);
      if (description) SnackbarService.show({ type: 'danger', description });
    }
  };

  return (
    <TwoCodesPage testID="pro_mfa_gauth_otp_screen" onConfirm={() => void submit()}>
      <CodeField
        caption={`${getChannelLabel(channel)} (${maskedIdentifier})`}
        value={otp ?? ''}
        onChangeText={setOtp}
        autoComplete="one-time-code"
        testID="input-mfa-otp"
        RightDecorator={<ResendAction seconds={seconds} onPress={sendAnother} />}
      />
      <CodeField
        caption={t('pro.withdraw.confirm.otp_auth.label')}
        value={authenticatorCode ?? ''}
        onChangeText={setAuthenticatorCode}
        testID="input-mfa-authenticator-code"
        RightDecorator={<PasteAction onPaste={(text) => setAuthenticatorCode(digitsOf(text))} />}
      />
    </TwoCodesPage>
  );
}

/**
 * The caption is both the visible label and the accessibility label. The other props are spread
 * last, so a caller can replace a default such as `maxLength`.
 */
function CodeField({ caption, ...props }: ComponentProps<typeof ProTextInput> & { caption: string }) {
  return (
    <Box minHeight={64} mb="xs">
      <Text variant="label12" fontFamily="Inter-SemiBold">
        {caption}
      </Text>
      <ProTextInput
        accessibilityLabel={caption}
        keyboardType="number-pad"
        maxLength={6}
        formatter={digitsOf}
        containerStyle={styles.frame}
        style={styles.text}
        {...props}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 8, borderWidth: 1 },
  text: { fontFamily: 'Inter-Regular' },
});
