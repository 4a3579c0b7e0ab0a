/*
 * Sets a new password with the code from a mailed link. The form validates both entries and hands
 * only the password to the screen, which sends it together with the route's code. Success logs the
 * customer out and resets the navigation to the log-in; a failure leaves the form in place for
 * another try or a new link.
 */
import { useRoute } from '@react-navigation/native';
import { AutoFocusTextInputContainerV2 } from 'modules/shared/form/AutoFocusTextInputContainerV2';
import { Form, useForm } from 'modules/shared/form/form';
import { useAuthActions } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import type { RouteParams } from 'packages/navigation/routes';
import { isAnswerLost } from 'packages/network';
import { Box, Button, SnackbarService } from 'packages/tessel-ui';
import { useState } from 'react';
import { object } from 'yup';
import { SignInPage } from '../signIn/SignInPage';
import { useNewPasswordFields } from './NewPasswordFields';
import { useMutateChangePassword } from './queries';
import { createConfirmationSchema, createPasswordSchema } from './rules';

type Props = { onSubmit: (values: { password: string }) => Promise<unknown> };

export function ForgetChangePasswordForm({ onSubmit }: Props) {
  // Built once per mount, so the validators stay the same between renders. Their messages are
  // translated at that moment.
  const [schema] = useState(() =>
    object({ password: createPasswordSchema().required(), confirmPassword: createConfirmationSchema() }),
  );
  // The names of the default values must match the schema and the shared fields, because the
  // confirmation test looks up its sibling as password.
  const form = useForm({ schema, defaultValues: { password: '', confirmPassword: '' }, mode: 'onTouched' });
  return (
    <Form {...form}>
      <Fields
        isSubmitting={form.formState.isSubmitting}
        onSubmit={form.handleSubmit(({ password }) => onSubmit({ password }))}
      />
    </Form>
  );
}

/**
 * A component of its own because useNewPasswordFields reads the form context, which exists only
 * below Form.
 */
function Fields({ isSubmitting, onSubmit }: { isSubmitting: boolean; onSubmit: () => void }) {
  const { t } = useTranslation();
  return (
    <AutoFocusTextInputContainerV2>
      {useNewPasswordFields(t('settings.change_password.form.new'))}
      <Box mt="m">
        {/* A second press would change the password with a link that the first one has used up, and report a failure. */}
        <Button onPress={onSubmit} loading={isSubmitting} testID="btn-change-password">
          {t('change_password.button.confirm')}
        </Button>
      </Box>
    </AutoFocusTextInputContainerV2>
  );
}

export default function ForgetChangePasswordScreen() {
  const { t } = useTranslation();
  // Opened without parameters, the screen has an undefined code and still renders.
  const { oobCode } = (useRoute().params ?? {}) as NonNullable<RouteParams['ForgetChangePasswordScreen']>;
  const { logout } = useAuthActions();
  const { mutateAsync: change } = useMutateChangePassword();

  // Resolves after a failed change too, since the error is dealt with here. The form counts as
  // submitting until this promise ends, which keeps the button in its loading state through the
  // log-out and the reset.
  const onSubmit = async ({ password }: { password: string }) => {
    try {
      await change({ newPassword: password, oobCode });
    } catch (error) {
      // The log-in tells: the link is used up if it was saved, and a second try would only be refused.
      if (isAnswerLost(error))
        SnackbarService.show({ type: 'danger', description: t('change_password.unknown.snackbar') });
      return;
    }
    // The order matters: the session ends first, then the log-in replaces the screens, and only
    // then does the message appear, so it is shown over the log-in.
    await logout();
    await navigationService.reset('LoginScreen');
    SnackbarService.show({ type: 'success', description: t('change_password.snackbar') });
  };

  return (
    <SignInPage testID="change_password_screen" title={t('change_password.title')}>
      <ForgetChangePasswordForm onSubmit={onSubmit} />
      {/* A link works once, and the refusal of a used one asks for a new one. */}
      <Button
        variant="text-button"
        mt="xs"
        onPress={() => void navigationService.replace('ForgetPasswordScreen')}
        testID="btn-new-link"
      >
        {t('change_password.button.new_link')}
      </Button>
    </SignInPage>
  );
}
