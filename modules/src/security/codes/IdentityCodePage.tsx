/*
 * Wraps the code entry in the look of the identity verification: its header with the way out, the
 * step indicator, and a sentence saying where the code went. It neither reads nor checks the code;
 * the entry comes in as children. A button leads back to the phone screen for another number.
 */
import { leaveVerificationButton } from 'modules/identity/public';
import { StepIndicator } from 'modules/shared/controls/StepIndicator';
import { getChannelLabel } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, MarkedText } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { SignInPage } from '../signIn/SignInPage';
import { domesticNumber } from './formats';

/**
 * The body of the request that asked for the code, of which only these two fields are read; all of
 * it may be absent.
 */
type SentTo = { payload?: { phone_number?: string; country_code?: string } } | undefined;
type Props = { channel: string; sentTo: SentTo; maskedIdentifier?: string; children: ReactNode };

/** The code screen as a step of the identity verification. */
export function IdentityCodePage({ channel, sentTo, maskedIdentifier, children }: Props) {
  const { t } = useTranslation();
  const { phone_number, country_code } = sentTo?.payload ?? {};
  // The number is written out only when both it and its country code are known, since
  // domesticNumber needs the two. With either one missing or empty, the masked identifier stands
  // in, which may itself be undefined.
  const number = phone_number && country_code ? domesticNumber(phone_number, country_code) : maskedIdentifier;
  return (
    <SignInPage
      testID="otp_screen"
      title={t('kyc.verification.title.code_sent')}
      titleTestID="lbl-otp-verification"
      header={{ title: t('kyc.form.phone_number_verif.label'), headerRight: leaveVerificationButton }}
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
