/*
 * Collects an e-mail and a new password with its confirmation, and hands the first two to
 * onRegister. RegisterForm owns the schema and the form state; Fields renders below Form because
 * useEmailField takes the form from that context. A press on the button validates first, then logs
 * the click and calls onRegister.
 */
import { AutoFocusTextInputContainerV2 } from 'modules/shared/form/AutoFocusTextInputContainerV2';
import { Form, useForm } from 'modules/shared/form/form';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_EMAIL } from 'packages/tracking/events';
import { useState } from 'react';
import { object } from 'yup';
import { useNewPasswordFields } from '../password/NewPasswordFields';
import { createConfirmationSchema, createPasswordSchema } from '../password/rules';
import type { EmailCredentials } from './api';
import { createEmailSchema, useEmailField } from './emailField';
import { TermsLine } from './TermsLine';

/**
 * isLoading disables the button, so that a second press cannot send another registration while the
 * first is under way.
 */
type Props = { isLoading: boolean; onRegister: (credentials: EmailCredentials) => Promise<unknown> };

export function RegisterForm({ isLoading, onRegister }: Props) {
  const tracking = useTracking();
  // Built once per mount, so the rules stay the same object while the customer types.
  const [schema] = useState(() =>
    object({
      email: createEmailSchema(),
      password: createPasswordSchema().required(),
      confirmPassword: createConfirmationSchema(),
    }),
  );
  const form = useForm({ schema, defaultValues: { email: '', password: '', confirmPassword: '' }, mode: 'onTouched' });
  // confirmPassword ends here: it serves the check of the form and is not part of the credentials.
  const submit = form.handleSubmit(({ email, password }) => {
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_EMAIL);
    return onRegister({ email, password });
  });
  return (
    <Form {...form}>
      <Fields isLoading={isLoading} onSubmit={submit} />
    </Form>
  );
}

/**
 * The two use... calls inside the markup are hooks that return fields, so they must not move into
 * a condition or a loop.
 */
function Fields({ isLoading, onSubmit }: { isLoading: boolean; onSubmit: () => void }) {
  const { t } = useTranslation();
  return (
    <AutoFocusTextInputContainerV2>
      {useEmailField(t('sign_up.form.email.label'), 'email_field')}
      {useNewPasswordFields(t('sign_up.form.create_password.label'))}
      <Box mt="xs" mb="xl">
        <TermsLine />
      </Box>
      <Button onPress={onSubmit} disabled={isLoading} testID="btn-create-account">
        {t('sign_up.button.create_account')}
      </Button>
    </AutoFocusTextInputContainerV2>
  );
}
