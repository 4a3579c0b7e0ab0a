/*
 * Renders the e-mail and password form and gives checked credentials to its caller. LoginForm owns
 * the schema and the form state and puts the form into the Form context, from which Fields takes
 * it. The log-in button and the submit key on the password field share one handler, which
 * validates first, then logs the click and calls onSubmit.
 */
import { useFocusEffect } from '@react-navigation/native';
import { AutoFocusTextInputContainerV2 } from 'modules/shared/form/AutoFocusTextInputContainerV2';
import { Form, FormField, useForm, useFormContext } from 'modules/shared/form/form';
import { LabelledInput } from 'modules/shared/form/LabelledInput';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_EMAIL } from 'packages/tracking/events';
import { useCallback, useState } from 'react';
import { object, string } from 'yup';
import type { EmailCredentials } from './api';
import { createEmailSchema, useEmailField } from './emailField';

type Props = {
  onSubmit: (credentials: EmailCredentials) => Promise<unknown>;
  /**
   * Gets the e-mail as it stands in the field, unchecked: a half-typed "budi@" goes along too.
   * Without this callback the button for a forgotten password is not rendered.
   */
  onForgetPassword?: (email: string) => void;
};

export function LoginForm({ onSubmit, onForgetPassword }: Props) {
  const { t } = useTranslation();
  const tracking = useTracking();
  // The initializer runs once per mount, so the schema stays the same object across renders. Its
  // messages keep the language of that moment until the form mounts again.
  const [schema] = useState(() =>
    object({ email: createEmailSchema(), password: string().required(t('form.error.required')) }),
  );
  const form = useForm({ schema, defaultValues: { email: '', password: '' }, mode: 'onTouched' });
  // Who comes back from another page has left a field there, but not skipped it.
  const { clearErrors } = form;
  // The callback has to keep its identity: a new function at each render would run the effect
  // again each time and wipe messages while the customer types.
  useFocusEffect(useCallback(() => clearErrors(), [clearErrors]));
  // Runs only for valid input, so a press with an empty password logs no click.
  const submit = form.handleSubmit((credentials) => {
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_EMAIL);
    return onSubmit(credentials);
  });
  return (
    <Form {...form}>
      <Fields onSubmit={submit} onForgetPassword={onForgetPassword} />
    </Form>
  );
}

/**
 * A component of its own because useFormContext finds the form only below Form, which LoginForm
 * itself renders.
 */
function Fields({ onSubmit, onForgetPassword }: { onSubmit: () => void; onForgetPassword?: (email: string) => void }) {
  const { t } = useTranslation();
  const { control, getValues } = useFormContext<EmailCredentials>();
  return (
    <AutoFocusTextInputContainerV2>
      {useEmailField(t('log_in.form.email.label'), 'email-field')}
      <FormField
        control={control}
        name="password"
        render={({ field: { ref, ...field }, fieldState: { error } }) => (
          <LabelledInput
            {...field}
            inputRef={ref}
            label={t('log_in.form.password.label')}
            error={error?.message}
            secureTextEntry
            autoComplete="current-password"
            onSubmitEditing={onSubmit}
            testID="password-field"
            viewSecureTextButtonTestID="btn-eye-icon"
          />
        )}
      />
      {onForgetPassword ? (
        <Box alignItems="flex-start" mb="m">
          <Button
            variant="text-button"
            onPress={() => onForgetPassword(getValues('email'))}
            testID="txt-forgot-password"
            px="none"
          >
            {t('log_in.button.forget_password')}
          </Button>
        </Box>
      ) : null}
      <Button testID="btn-login" onPress={onSubmit}>
        {t('log_in.button.login_now')}
      </Button>
    </AutoFocusTextInputContainerV2>
  );
}
