/*
 * Asks for an email address and requests a reset link for it. The form checks the address and
 * passes it to the screen's onSubmit, which sends the request. Success shows a message and goes
 * back; a failure keeps the customer on the form with the address still typed in.
 */
import { Form, FormField, useForm } from 'modules/shared/form/form';
import { LabelledInput } from 'modules/shared/form/LabelledInput';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useTranslation } from 'packages/i18n';
import { Box, Button, SnackbarService, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { object, string } from 'yup';
import { SignInPage } from '../signIn/SignInPage';
import { useMutateRequestResetPassword } from './queries';

type Values = { email: string };

type FormProps = { email?: string; onSubmit: (values: Values) => Promise<unknown> };

/**
 * The empty default matters: with undefined, the comparison with an empty string further down
 * would pass, and the button would be active without an address.
 */
export function ForgetPasswordForm({ email = '', onSubmit }: FormProps) {
  const { t } = useTranslation();
  // Either rule, a missing address or a malformed one, ends in the same message at the field.
  const [schema] = useState(() => object({ email: string().required().email() }));
  // The address from the route only fills the field at the start; a later change of the prop does
  // not overwrite what has been typed.
  const form = useForm<Values>({ schema, defaultValues: { email }, mode: 'onTouched' });
  const { isSubmitting, errors } = form.formState;
  // An untouched field has no error yet, so emptiness is tested separately. A half-typed "abc"
  // leaves the button active until the field is validated; pressing it then makes handleSubmit
  // validate and stop before onSubmit. While a request runs the button is off, which prevents a
  // second mail.
  const isReady = form.watch('email') !== '' && !errors.email && !isSubmitting;
  return (
    <Form {...form}>
      <FormField
        control={form.control}
        name="email"
        render={({ field: { ref, ...field }, fieldState: { error } }) => (
          <LabelledInput
            {...field}
            inputRef={ref}
            error={error && t('form.error.wrong_email')}
            label={t('log_in.form.email.label')}
            autoCorrect={false}
            autoComplete="email"
            keyboardType="email-address"
            testID="input-forget-password-email"
          />
        )}
      />
      <Button
        onPress={() => void form.handleSubmit(onSubmit)()}
        disabled={!isReady}
        loading={isSubmitting}
        testID="btn-get-link"
      >
        {t('forget_password.button.get_link')}
      </Button>
    </Form>
  );
}

/** Mails a link with which a customer who has lost the password sets a new one. */
export default function ForgetPasswordScreen() {
  const { t, route, navigationService } = useCommonProps<'ForgetPasswordScreen'>();
  const { mutateAsync: request } = useMutateRequestResetPassword();

  const onSubmit = async (values: Values) => {
    // The rejection ends here, so the form's submission finishes normally and the button becomes
    // active again.
    try {
      await request(values);
    } catch {
      return;
    }
    SnackbarService.show({ description: t('login.pass_reset.snackbar'), actionText: t('snackbar.general.button') });
    void navigationService.back();
  };

  return (
    <SignInPage
      testID="forget_password_screen"
      title={t('forget_password.title')}
      subtitle={t('forget_password.subtitle')}
    >
      <ForgetPasswordForm email={route.params?.email} onSubmit={onSubmit} />
      <Box my="m">
        <Text variant="label12" color="inkTertiary" textAlign="center">
          {t('forget_password.hint')}
        </Text>
      </Box>
      <Button
        variant="tertiary"
        onPress={() => void navigationService.navigate('LoginScreen')}
        testID="btn-try-login-again"
      >
        {t('forget_password.button.try_login_again')}
      </Button>
    </SignInPage>
  );
}
