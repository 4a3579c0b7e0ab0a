/*
 * Holds the e-mail rule and the e-mail input that the log-in and sign-up forms share.
 */
import { FormField, useFormContext } from 'modules/shared/form/form';
import { LabelledInput } from 'modules/shared/form/LabelledInput';
import { EMAIL_REGEX } from 'packages/config/constants';
import i18n from 'packages/i18n';
import { string } from 'yup';

/**
 * A function rather than a constant, because i18n.t translates when it is called: a schema built
 * at import would keep the language of that moment.
 */
export const createEmailSchema = () =>
  string().required(i18n.t('form.error.required')).matches(EMAIL_REGEX, i18n.t('form.error.wrong_email'));

/** The field that a log-in or sign-up begins with. */
export function useEmailField(label: string, testID: string) {
  // Works only below a Form whose values include `email`, the name under which the input
  // registers.
  const { control } = useFormContext<{ email: string }>();
  return (
    <FormField
      control={control}
      name="email"
      render={({ field: { ref, ...field }, fieldState: { error } }) => (
        <LabelledInput
          {...field}
          inputRef={ref}
          label={label}
          error={error?.message}
          errorLabelTestProps={{ testID: 'error_label_email' }}
          keyboardType="email-address"
          autoComplete="email"
          autoCorrect={false}
          autoFocus
          testID={testID}
        />
      )}
    />
  );
}
