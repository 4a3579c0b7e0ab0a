import { ProTextInput } from 'modules/shared/form/ProTextInput';
import { useOpenFaqWebview } from 'modules/shared/maintenance/help';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuth } from 'packages/auth';
import { getChannelLabel } from 'packages/auth/user';
import { explain, useFetch } from 'packages/network';
import { pasteText } from 'packages/platform/clipboard';
import { Box, Button, SnackbarService, Text } from 'packages/tessel-ui';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SignInPage } from '../../signIn/SignInPage';
import { FieldAction } from '../FieldAction';
import { digitsOf, maskedPhoneNumberFormat } from '../formats';
import { useStepUp } from '../useStepUp';
import { CodesRefused, provenAnswer } from './provenAnswer';
import { useAnotherProCode } from './useAnotherProCode';
import { type ProCodes, withCodes } from './withCodes';

const FIRST_WAIT_S = 10;

/** Asks a Pro customer for the code that was sent to their phone and for the one that the authenticator app shows. */
export default function MFAGauthOTPScreen() {
  const { t, route } = useCommonProps<'MFAGauthOTPScreen'>();
  const { user } = useAuth();
  const openFaq = useOpenFaqWebview();
  const [otp, setOtp] = useState<string>();
  const [authenticatorCode, setAuthenticatorCode] = useState<string>();
  const maskedIdentifier = user?.phone_number ? `+${maskedPhoneNumberFormat(user.phone_number)}` : '';

  const send = useFetch((codes: ProCodes) => withCodes(route.params, codes));
  const { confirm } = useStepUp(async (codes: ProCodes) => provenAnswer(await send(codes)), {
    isReplacement: Boolean(route.params?.withdrawalId),
  });
  const { action, channel: first = 'sms' } = route.params ?? {};
  const { channel, seconds, sendAnother } = useAnotherProCode({ action, channel: first, firstPause: FIRST_WAIT_S });

  const submit = async () => {
    try {
      await confirm({ otp_code: otp, authenticator_code: authenticatorCode });
    } catch (error) {
      const description = error instanceof CodesRefused ? t('kyc.verification.snackbar.otp_wrong') : explain(error);
      if (description) SnackbarService.show({ type: 'danger', description });
    }
  };

  return (
    <SignInPage
      testID="pro_mfa_gauth_otp_screen"
      title={t('pro.withdraw.confirm.otp.title')}
      footer={
        <>
          <Button onPress={() => void submit()} testID="btn-mfa-confirm">
            {t('pro.withdraw.confirm.cta')}
          </Button>
          <Button variant="text-button" mt="xs" onPress={openFaq} testID="btn-mfa-help">
            {t('pro.withdraw.confirm.cta.help')}
          </Button>
        </>
      }
    >
      <CodeField
        caption={`${getChannelLabel(channel)} (${maskedIdentifier})`}
        value={otp ?? ''}
        onChangeText={setOtp}
        autoComplete="one-time-code"
        testID="input-mfa-otp"
        RightDecorator={
          <FieldAction isDisabled={seconds > 0} onPress={sendAnother} testID="btn-resend-otp">
            {seconds > 0
              ? t('pro.withdraw.confirm.otp.resend_count', { seconds })
              : t('pro.withdraw.confirm.otp.resend')}
          </FieldAction>
        }
      />
      <CodeField
        caption={t('pro.withdraw.confirm.otp_auth.label')}
        value={authenticatorCode ?? ''}
        onChangeText={setAuthenticatorCode}
        testID="input-mfa-authenticator-code"
        RightDecorator={
          <FieldAction
            onPress={() => void pasteText((text) => setAuthenticatorCode(digitsOf(text)))}
            testID="btn-paste"
          >
            {t('pro.withdraw.confirm.otp.paste')}
          </FieldAction>
        }
      />
    </SignInPage>
  );
}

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
