/*
 * Shows the form step of a request for a new phone number. The current number, the name and the
 * email each appear as plain text when known holds them and as an input otherwise; the new number
 * and the reason are always asked for. The inputs write into the form that the parent provides
 * through context, so this must be rendered inside that Form. The button is enabled only while the
 * form is valid, and onSubmit gets no values: the parent reads them from the form.
 */
import { FormField, useFormContext } from 'modules/shared/form/form';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { PhoneInputController } from 'modules/shared/phone/PhoneInputController';
import { CHANGE_NUMBER_REQUEST_REASON_MAXIMUM_CHARACTER } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { KeyValue } from '../../account/KeyValue';
import { RequestPage } from '../RequestPage';
import type { ChangeNumberForm, KnownData } from './changeNumberForm';

/**
 * Given as formatter to the email and the reason inputs, but not to the name, which keeps its
 * capitals. "Ganti HP" becomes "ganti hp". It stands outside the component, so the inputs get the
 * same function at each render.
 */
const lowerCase = (text: string) => text.toLowerCase();

/** Asks for the new number, and for whatever else support needs and we do not know. */
export function RequestChangeNumberForm({ known, onSubmit }: { known: KnownData; onSubmit: () => void }) {
  const { t } = useTranslation();
  // Validity covers the known data as well, though it has no input here. A known name and email
  // are among the form's starting values and are checked there; a known phone number is not, and
  // the schema asks less of its entry for that reason.
  const { control, formState } = useFormContext<ChangeNumberForm>();

  // In the text inputs onChange is taken out of field and passed as onChangeText, because React
  // Native gives that callback the plain string, while its onChange gets an event object. Under
  // the reason stands the number of characters left: were the maximum 100, a text of 30 would show
  // 70. With an error the label drops its own grey, right-aligned style.
  return (
    <RequestPage
      text={t('account.phone_change.desc')}
      footer={
        <Button disabled={!formState.isValid} onPress={onSubmit} testID="btn-submit-request">
          {t('account.phone_change.submit.cta')}
        </Button>
      }
    >
      <Box gap="l">
        {known.currentPhoneNumber ? (
          <KeyValue
            label={t('account.phone_change.registered.label')}
            value={`+${known.currentPhoneNumber}`}
            testID="lbl-registered-phone-number"
          />
        ) : (
          <PhoneInputController name="currentPhoneNumber" label={t('account.phone_change.registered.label')} />
        )}
        <PhoneInputController name="newPhoneNumber" label={t('account.phone_change.new.label')} />
        {known.userName ? (
          <KeyValue label={t('kyc.form.full_name.label')} value={known.userName} testID="lbl-registered-full-name" />
        ) : (
          <FormField
            control={control}
            name="userName"
            render={({ field: { onChange, ...field }, fieldState: { error } }) => (
              <RetailTextInput
                {...field}
                label={t('kyc.form.full_name.label')}
                errorLabel={error?.message}
                onChangeText={onChange}
                autoCapitalize="words"
                autoComplete="name"
                testID="input-full-name"
              />
            )}
          />
        )}
        {known.userEmail ? (
          <KeyValue
            label={t('account.phone_change.registered_email.label')}
            value={known.userEmail}
            testID="lbl-registered-email"
          />
        ) : (
          <FormField
            control={control}
            name="userEmail"
            render={({ field: { onChange, ...field }, fieldState: { error } }) => (
              <RetailTextInput
                {...field}
                label={t('account.phone_change.registered_email.label')}
                errorLabel={error?.message}
                onChangeText={onChange}
                formatter={lowerCase}
                keyboardType="email-address"
                autoComplete="email"
                testID="input-email"
              />
            )}
          />
        )}
        <FormField
          control={control}
          name="changeReason"
          render={({ field: { onChange, ...field }, fieldState: { error } }) => (
            <RetailTextInput
              {...field}
              variant="textarea"
              label={t('account.phone_change.reason.label')}
              errorLabel={error?.message}
              helperLabel={t('account.phone_change.limit.label', {
                count: CHANGE_NUMBER_REQUEST_REASON_MAXIMUM_CHARACTER - field.value.length,
              })}
              helperLabelTextStyle={error ? undefined : { color: 'inkTertiary', textAlign: 'right' }}
              onChangeText={onChange}
              formatter={lowerCase}
              maxLength={CHANGE_NUMBER_REQUEST_REASON_MAXIMUM_CHARACTER}
              testID="input-reason-for-change"
            />
          )}
        />
      </Box>
    </RequestPage>
  );
}
