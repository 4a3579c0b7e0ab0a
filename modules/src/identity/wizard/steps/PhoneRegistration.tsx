/*
 * Collects the phone number and has it proved by a code before the wizard moves on. For a number
 * not yet registered, the customer picks a channel, register runs, the user is loaded again and
 * then onSubmit is called. Once the number is registered, the input is locked, the channels
 * disappear and the button only passes the number on. The stored flag and a local one together
 * decide which of the two applies.
 */
import { PhoneInput } from 'modules/shared/phone/PhoneInput';
import { callingCodeOf, entryOf, fullNumber, noPhone, tidy } from 'modules/shared/phone/phoneNumber';
import { useAuth, useAuthActions, useAuthBoundStore } from 'packages/auth';
import { LoadingCircle } from 'packages/components/loaders/LoadingCircle';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { RadioOptionsList } from 'packages/components/screen/RadioOptionsList';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useTranslation } from 'packages/i18n';
import { hasNoAnswer } from 'packages/network';
import { Text } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_PAGE_VIEW_KYC_PHONE_REGISTRATION } from 'packages/tracking/events';
import { useState } from 'react';
import { useMutateRegisterPhoneNumber } from '../../phone/useMutateRegisterPhoneNumber';
import { useQueryPhoneNumberChannels } from '../../phone/useQueryPhoneNumberChannels';
import type { StepProps } from '../types';
import { StepPage } from './StepPage';

/** The phone number, which a code has to prove once. */
export function PhoneRegistration({ onSubmit }: StepProps) {
  const { t } = useTranslation();
  const { user } = useAuth();
  const { refetch: loadUser } = useAuthActions();
  const isStored = useAuthBoundStore((state) => state.auth.hasRegisterPhoneNumber);
  // Read once when the step opens, so loading the user later does not overwrite the entry. A
  // stored number that entryOf cannot read gives an empty one.
  const [entry, setEntry] = useState(() => entryOf(user?.phone_number ?? '') ?? noPhone);
  // Set only by a press of the button, so no error shows while the customer is still typing.
  const [isWrong, setWrong] = useState(false);
  /** The exchange knows the number, even where the customer's record could not be loaded since. */
  const [isProved, setProved] = useState(false);
  // Either is enough: the store may lag behind a number that has just been proved.
  const isRegistered = isStored || isProved;

  const channels = useQueryPhoneNumberChannels({ action: 'phone-number' });
  const [chosen, setChosen] = useState<string>();
  // Falls back to the first channel while none is chosen, or when the chosen one is no longer
  // offered. It is undefined while the list is empty, and the button then has nothing to send
  // with.
  const channel = channels.mappedData.find(({ value }) => value === chosen) ?? channels.mappedData[0];
  const { mutateAsync: register, isPending } = useMutateRegisterPhoneNumber();

  // The plus is added for the wizard's values only; register gets the calling code without it, and
  // the full number instead of the text in the field.
  const collected = { countryPrefix: `+${callingCodeOf(entry.country)}`, phoneNumber: entry.text };
  const sendCode = async () => {
    // Empty when the entry does not make a whole number, and then the error shows and nothing is
    // sent.
    const phoneNumber = fullNumber(entry);
    if (!phoneNumber) return setWrong(true);
    if (!channel) return;
    try {
      await register({ channel: channel.value, countryCode: callingCodeOf(entry.country), phoneNumber });
    } catch {
      // The customer has been told, and the number stays for another try.
      return;
    }
    // Set before the user is loaded: should that loading fail, the button already reads Next, and
    // the customer need not prove the same number again.
    setProved(true);
    // Awaited so that the next step opens after the user has been loaded again.
    await coverWhile(loadUser);
    onSubmit({ ...collected, channel: channel.value });
  };

  return (
    <StepPage
      title={t('kyc.verification.title.phone')}
      event={K_TRACKING_DOVRA_PAGE_VIEW_KYC_PHONE_REGISTRATION}
      button={isRegistered ? 'Next' : t('kyc.verification.button.send_code')}
      onPress={isRegistered ? () => onSubmit(collected) : () => void sendCode()}
      isBusy={isPending}
      isOpen={!isRegistered && !channel}
    >
      <PhoneInput
        label={t('kyc.form.phone_number.label')}
        value={entry}
        onChange={(next) => {
          setEntry(tidy(next));
          // An edit removes the error at once, and the number is checked again at the next press.
          setWrong(false);
        }}
        errorLabel={isWrong ? t('kyc.verification.desc.phone_valid') : undefined}
        editable={!isRegistered}
      />
      {isRegistered ? null : (
        <>
          <Text variant="h3" accessibilityRole="header" mt="xl" mb="s">
            {t('kyc.verification.title.receive_code')}
          </Text>
          {hasNoAnswer(channels) ? (
            <ErrorCard ctaAction={channels.refetch} />
          ) : channels.isLoading ? (
            <LoadingCircle />
          ) : (
            <RadioOptionsList
              options={channels.mappedData}
              selectedValue={channel?.value}
              onChange={({ value }) => setChosen(value)}
            />
          )}
        </>
      )}
    </StepPage>
  );
}
