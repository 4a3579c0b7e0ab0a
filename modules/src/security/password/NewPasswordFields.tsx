/*
 * Supplies the two password inputs as a keyed array, bound to the form context of the component
 * that calls the hook. The caller must therefore sit below a Form whose values include password
 * and confirmPassword. Watching the first entry makes the caller render, and the check of the
 * second run, as it changes.
 */
import { FormField, useFormContext } from 'modules/shared/form/form';
import { LabelledInput } from 'modules/shared/form/LabelledInput';
import { useTranslation } from 'packages/i18n';
import { useEffect } from 'react';
import { PasswordHelperText } from './PasswordHelperText';

type NewPassword = { password: string; confirmPassword: string };

/** A new password and its second entry, which is checked again whenever the first one changes. */
export function useNewPasswordFields(passwordLabel: string) {
  const { t } = useTranslation();
  const { control, watch, getValues, trigger } = useFormContext<NewPassword>();
  const password = watch('password');

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each change of the first entry
  useEffect(() => {
    // An empty second entry is left alone, so no "required" error appears while the first is still
    // being typed. If both were "Abcdefg1" and the first becomes "Abcdefg12", the second shows the
    // mismatch without being touched.
    if (getValues('confirmPassword')) void trigger('confirmPassword');
  }, [password, getValues, trigger]);

  // The first field hides its error text because the helper text below it already shows what is
  // missing.
  return [
    <FormField
      key="password"
      control={control}
      name="password"
      render={({ field: { ref, ...field }, fieldState: { error } }) => (
        <LabelledInput
          {...field}
          inputRef={ref}
          label={passwordLabel}
          error={error?.message}
          isShowErrorMessage={false}
          customHelperText={<PasswordHelperText value={field.value} />}
          secureTextEntry
          autoComplete="new-password"
          testID="password_field"
          viewSecureTextButtonTestID="btn-eye-icon-password"
        />
      )}
    />,
    <FormField
      key="confirmPassword"
      control={control}
      name="confirmPassword"
      render={({ field: { ref, ...field }, fieldState: { error } }) => (
        <LabelledInput
          {...field}
          inputRef={ref}
          label={t('sign_up.form.confirm_password.label')}
          error={error?.message}
          errorLabelTestProps={{ testID: 'error_label_confirm_password' }}
          secureTextEntry
          testID="confirm_password_field"
          viewSecureTextButtonTestID="btn-eye-icon-confrim-password"
        />
      )}
    />,
  ];
}
