import { StepIndicator } from 'modules/shared/controls/StepIndicator';
import { getChannelLabel } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Box, Button, IconButton, MarkedText } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { SignInPage } from '../signIn/SignInPage';
import { BottomSheetKYCExitBlocker } from './BottomSheetKYCExitBlocker';
import { domesticNumber } from './formats';

type SentTo = { payload?: { phone_number?: string; country_code?: string } } | undefined;
type Props = { channel: string; sentTo: SentTo; maskedIdentifier?: string; children: ReactNode };

const askBeforeLeaving = () => {
  Keyboard.dismiss();
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <BottomSheetKYCExitBlocker
        continueAction={close}
        exitAction={() => {
          void navigationService.resetToFeatureStack();
          close();
        }}
      />
    ),
  });
};

function LeaveButton() {
  const { t } = useTranslation();
  return (
    <IconButton accessibilityLabel={t('snackbar.button.close')} onPress={askBeforeLeaving}>
      <Close />
    </IconButton>
  );
}
// One for all renders: a new one would set the header anew each time.
const leaveButton = <LeaveButton />;

/** The code screen as a step of the identity verification. */
export function IdentityCodePage({ channel, sentTo, maskedIdentifier, children }: Props) {
  const { t } = useTranslation();
  const { phone_number, country_code } = sentTo?.payload ?? {};
  const number = phone_number && country_code ? domesticNumber(phone_number, country_code) : maskedIdentifier;
  return (
    <SignInPage
      testID="otp_screen"
      title={t('kyc.verification.title.code_sent')}
      titleTestID="lbl-otp-verification"
      header={{ title: t('kyc.form.phone_number_verif.label'), headerRight: leaveButton }}
      above={
        <Box mb="xl">
          <StepIndicator currentStep={1} isV2 />
        </Box>
      }
    >
      <MarkedText
        i18nKey="kyc.verification.label.enter_verification_number"
        values={{ channel: getChannelLabel(channel), number }}
        marks={['strong']}
        color="inkSecondary"
      />
      <Box alignItems="flex-start" mb="m">
        <Button
          variant="text-button"
          px="none"
          onPress={() => void navigationService.navigate('EKYCPhoneScreen')}
          testID="btn-enter-another-number"
        >
          {t('kyc.verification.label.enter_another_number')}
        </Button>
      </Box>
      {children}
    </SignInPage>
  );
}
