/*
 * Takes a phone number, lets the customer choose a channel for the code, and registers the number.
 * The entry starts from the stored draft and is saved again with every change. After the
 * registration the customer's record is loaded anew, and once the auth store reports a phone
 * number, the screen gives way to the identity step. If that load does not bring the number, an
 * error card offers to repeat it.
 */
import { useNavigation } from '@react-navigation/native';
import { StepIndicator } from 'modules/shared/controls/StepIndicator';
import { PhoneInput } from 'modules/shared/phone/PhoneInput';
import { callingCodeOf, fullNumber, grouped, type PhoneEntry, tidy } from 'modules/shared/phone/phoneNumber';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { useAuthActions, useAuthBoundStore } from 'packages/auth';
import { K_STORAGE_KYC_LAST_STEP } from 'packages/auth/user';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useTranslation } from 'packages/i18n';
import { isAnswerLost } from 'packages/network';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { leaveVerificationButton } from '../leaving/leaveVerification';
import { BottomSheetOTPChannel } from './BottomSheetOTPChannel';
import { readPhoneDraft, savePhoneDraft } from './phoneDraft';
import { useMutateRegisterPhoneNumber } from './useMutateRegisterPhoneNumber';

/** With its dashes; shorter ones exist nowhere. */
const SHORTEST = 7;

const inGroups = (entry: PhoneEntry) => ({ ...entry, text: grouped(entry.text) });

/** First step of the verification: the phone number, which a code has to prove. */
export default function EKYCPhoneScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const giveWay = useGiveWay();
  const { refetch } = useAuthActions();
  const hasPhoneNumber = useAuthBoundStore((state) => state.auth.hasRegisterPhoneNumber);
  const { mutateAsync: register, isPending } = useMutateRegisterPhoneNumber();
  // The function form reads the stored draft on the first render only.
  const [entry, setEntry] = useState(() => inGroups(readPhoneDraft()));
  const [isWrong, setWrong] = useState(false);
  /** The number is proved, but the customer's record, which tells so, could not be loaded. */
  const [isProved, setProved] = useState(false);
  useNavigationHeader({ navigation, title: t('kyc.form.phone_number.label'), headerRight: leaveVerificationButton });

  useEffect(() => defaultKVStore.set(K_STORAGE_KYC_LAST_STEP, 'phone-registration'), []);
  // Covers both a customer who arrives with a registered number and one whose record has just been
  // loaded.
  useEffect(() => {
    if (hasPhoneNumber) giveWay('EKYCIdentityScreen');
  }, [hasPhoneNumber, giveWay]);

  // The text is grouped again after each change, and the error disappears as soon as the customer
  // edits the number.
  const change = (next: PhoneEntry) => {
    const shown = inGroups(next);
    setEntry(shown);
    setWrong(false);
    savePhoneDraft(shown);
  };
  const loadRecord = () => coverWhile(refetch);
  // The number is the one that was checked when the sheet opened, whereas the calling code is
  // worked out here from the entry.
  const send = async (channel: string, phoneNumber: string) => {
    const countryCode = callingCodeOf(tidy(entry).country);
    try {
      await register({ channel, countryCode, otpType: 'ekyc', phoneNumber });
    } catch (error) {
      // The customer has been told, and the number stays for another try, unless the exchange has taken it all the same.
      if (isAnswerLost(error)) await loadRecord();
      // Leaves before the number is marked as proved.
      return;
    }
    // The record is loaded first and the flag set afterwards, so the error card does not flash up
    // while loading. If the store has the number by then, the card stays away altogether.
    await loadRecord();
    setProved(true);
  };
  const goOn = () => {
    const phoneNumber = fullNumber(entry);
    // An incomplete or invalid number opens no sheet; the error shows and the button is disabled
    // until the next edit.
    if (!phoneNumber) return setWrong(true);
    Keyboard.dismiss();
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <BottomSheetOTPChannel close={close} onSelectChannel={(channel) => void send(channel, phoneNumber)} />
      ),
    });
  };

  // Only a rough test on the shown text: "812-345" has 7 characters and enables the button,
  // "812-34" has 6 and does not. The real check happens on pressing. Once the number is proved,
  // the button stays disabled, so it cannot be registered twice from here.
  const isReady = !isWrong && entry.text.length >= SHORTEST;
  return (
    <ScreenContainer safeAreaTop={false} testID="ekyc_phone_screen">
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, padding: 16 }}
        footer={
          <Box px="m" py="xs">
            <Button
              onPress={goOn}
              disabled={!isReady || isPending || isProved}
              loading={isPending}
              testID="btn-send-code"
            >
              {t(isReady ? 'kyc.verification.button.send_code' : 'kyc.verification.button.continue')}
            </Button>
          </Box>
        }
      >
        <StepIndicator currentStep={1} isV2 />
        <Text variant="h1" accessibilityRole="header" mt="xl" mb="xl">
          {t('kyc.verification.title.phone')}
        </Text>
        {isProved && !hasPhoneNumber ? (
          <ErrorCard
            title={t('kyc.verification.phone.proved.title')}
            description={t('kyc.verification.phone.proved.desc')}
            ctaAction={loadRecord}
          />
        ) : (
          <PhoneInput
            label={t('kyc.form.phone_number.label')}
            value={entry}
            onChange={change}
            errorLabel={isWrong ? t('kyc.verification.desc.phone_valid') : undefined}
            editable={!hasPhoneNumber}
          />
        )}
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
