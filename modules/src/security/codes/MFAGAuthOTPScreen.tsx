/*
 * Asks for two codes on one page, the one sent to the customer and the one from the authenticator
 * app, and confirms the waiting request with them. Both entries live in one form, whose validity
 * wakes the confirm button. A code is sent on opening if the route asks for it, and useAnotherCode
 * handles further ones with their pause and choice of channel. Submitting goes through confirm,
 * and each result is tracked by which code was at fault.
 */
import { Form, FormField, useForm } from 'modules/shared/form/form';
import { LabelledInput } from 'modules/shared/form/LabelledInput';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { OTP_TIMER_IN_SECONDS } from 'packages/auth/account';
import { getChannelLabel } from 'packages/auth/user';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { type ApiError, deepMerge, isUseAPIV3, useFetch } from 'packages/network';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_MFA_GOOGLE_AUTH_AND_OTP_VALID,
  K_TRACKING_DOVRA_MFA_GOOGLE_AUTH_INVALID,
  K_TRACKING_DOVRA_MFA_OTP_INVALID,
} from 'packages/tracking/events';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import { BottomSheetPhoneNumberOTPSelection } from './BottomSheetPhoneNumberOTPSelection';
import { digitsOf, maskedPhoneNumberFormat } from './formats';
import { PasteAction, ResendAction, TwoCodesPage } from './TwoCodesPage';
import { useAnotherCode } from './useAnotherCode';
import { useMutateSendOTP } from './useMutateSendOTP';
import { useStepUp } from './useStepUp';

const CODE_LENGTH = 6;
/**
 * Typing and pasting both pass through here: '123 4567' becomes '1234567' and then '123456'.
 */
const codeOf = (text: string) => digitsOf(text).slice(0, CODE_LENGTH);

type Codes = { otp: string; authenticatorCode: string };

/** Asks for the code that the customer was sent and for the one that the authenticator app shows. */
export default function MFAGAuthOTPScreen() {
  const { t, i18n, route } = useCommonProps<'MFAGAuthOTPScreen'>();
  const tracking = useTracking();
  const {
    fetchParams,
    phoneNumber,
    maskedIdentifier = '',
    shouldInitSendOTP,
    channel: first = 'sms',
  } = route.params ?? {};
  // A full number is masked before it is shown; without one, the identifier from the route is used
  // as it came.
  const number = phoneNumber ? maskedPhoneNumberFormat(phoneNumber) : maskedIdentifier;

  // Unlike the screens with a single code, this one leaves the error to the network layer's
  // snackbar, and the catch in submit only tracks it.
  const { confirm } = useStepUp(
    useFetch(({ authenticatorCode, otp }: Codes) =>
      deepMerge(fetchParams!, {
        showSnackbarOnError: true,
        data: isUseAPIV3(fetchParams)
          ? { payload: { code: authenticatorCode, otp } }
          : { gauth_otp: authenticatorCode },
      }),
    ),
  );
  // Built once, so its messages keep the language of the first render. It only asks that neither
  // entry is empty; codeOf limits the length.
  const [schema] = useState(() =>
    object({
      otp: string().required(t('pro.withdraw.confirm.otp_input.label')),
      authenticatorCode: string().required(t('form.error.required')),
    }),
  );
  // Popups take the focus away, which must not count as leaving a field empty.
  const form = useForm<Codes>({ schema, defaultValues: { otp: '', authenticatorCode: '' }, mode: 'onChange' });

  // The first code and later ones go through the same mutation, so isSending and its loading popup
  // cover both. The first needs no promise; useAnotherCode is given the one that returns it.
  const { mutate: sendFirst, mutateAsync: sendOTP, isPending: isSending } = useMutateSendOTP();
  useLoadingPopup(isSending);
  useEffect(() => {
    // Without the flag nothing is sent on opening. The effect runs again when the first channel
    // changes.
    if (shouldInitSendOTP) sendFirst({ channel: first });
  }, [shouldInitSendOTP, first, sendFirst]);
  // From here on channel is the one in use, which also labels the field, while first is only where
  // it starts.
  const { channel, seconds, sendAnother } = useAnotherCode({
    channel: first,
    pause: OTP_TIMER_IN_SECONDS,
    send: sendOTP,
    // The sheet gets the masked number, never the full one from the route.
    renderChoice: (choice) => <BottomSheetPhoneNumberOTPSelection {...choice} phoneNumber={number} />,
  });
  const resend = () => {
    Keyboard.dismiss();
    sendAnother();
    // Only the sent code is emptied, as a new one is on its way; the authenticator code may still
    // hold and stays.
    form.resetField('otp');
  };

  // handleSubmit runs this only when the schema accepts both entries.
  const submit = form.handleSubmit(async (codes) => {
    try {
      await confirm(codes);
    } catch (error) {
      const message = (error as ApiError | undefined)?.response?.data?.error?.message;
      // Lower case lets 'OTP' match 'otp'. An error without a message in the current language
      // gives an empty text, and neither event is logged.
      const text = message?.[i18n.language]?.toLowerCase() ?? '';
      // The order decides: a message with both words counts for the authenticator code.
      if (text.includes('code')) tracking.logEvent(K_TRACKING_DOVRA_MFA_GOOGLE_AUTH_INVALID);
      else if (text.includes('otp')) tracking.logEvent(K_TRACKING_DOVRA_MFA_OTP_INVALID);
      // Leaves before the event for valid codes; the entries stay as they are for another try.
      return;
    }
    tracking.logEvent(K_TRACKING_DOVRA_MFA_GOOGLE_AUTH_AND_OTP_VALID);
  });
  // Setting a value from code is not typing, so validation is asked for here to bring the error
  // text and the confirm button up to date.
  const paste = (text: string) => form.setValue('authenticatorCode', codeOf(text), { shouldValidate: true });

  return (
    <TwoCodesPage testID="mfa_gauth_otp_screen" isIncomplete={!form.formState.isValid} onConfirm={() => void submit()}>
      <Form {...form}>
        <FormField
          control={form.control}
          name="otp"
          render={({ field: { ref, onChange, ...field }, fieldState: { error } }) => (
            <LabelledInput
              {...field}
              inputRef={ref}
              label={`${getChannelLabel(channel)} (${number})`}
              onChange={(text) => onChange(codeOf(text))}
              error={error?.message}
              keyboardType="number-pad"
              autoFocus
              autoComplete="one-time-code"
              testID="input-mfa-otp"
              right={<ResendAction seconds={seconds} onPress={resend} />}
            />
          )}
        />
        <FormField
          control={form.control}
          name="authenticatorCode"
          render={({ field: { ref, onChange, ...field }, fieldState: { error } }) => (
            <LabelledInput
              {...field}
              inputRef={ref}
              label={t('pro.withdraw.confirm.otp_auth.label')}
              onChange={(text) => onChange(codeOf(text))}
              error={error?.message}
              keyboardType="number-pad"
              testID="input-mfa-authenticator-code"
              right={<PasteAction onPaste={paste} />}
            />
          )}
        />
      </Form>
    </TwoCodesPage>
  );
}
