/*
 * Holds the password requirements in one table, from which the form schema, the list of keys and
 * the live check are all derived. A new requirement also needs a text key, which the Record type
 * enforces.
 */
import i18n, { useTranslation } from 'packages/i18n';
import { useMemo } from 'react';
import { type StringSchema, string } from 'yup';

/** Each is a test on the whole password; only letters and digits of the English alphabet count. */
export const passwordRequirements = {
  minLength: (password: string) => password.length >= 8,
  hasUpperCase: (password: string) => /[A-Z]/.test(password),
  hasLowerCase: (password: string) => /[a-z]/.test(password),
  // The four ranges are the printable ASCII characters other than letters and digits, with the
  // space included.
  hasSpecialChar: (password: string) => /[ -/:-@[-`{-~]/.test(password),
  hasNumber: (password: string) => /\d/.test(password),
};

type Requirement = keyof typeof passwordRequirements;
type Options = { enableSpecialChar?: boolean };

const textKeys: Record<Requirement, string> = {
  minLength: 'sign_up.password.requirement_1',
  hasUpperCase: 'sign_up.password.requirement_2',
  hasLowerCase: 'sign_up.password.requirement_3',
  hasSpecialChar: 'sign_up.password.requirement_4',
  hasNumber: 'sign_up.password.requirement_5',
};

/**
 * Keeps the table's order, which is also the order of display. By default four of the five remain,
 * since the special character is optional.
 */
export const requirementsOf = ({ enableSpecialChar = false }: Options = {}): Requirement[] =>
  (Object.keys(passwordRequirements) as Requirement[]).filter((key) => key !== 'hasSpecialChar' || enableSpecialChar);

/**
 * A missing value is tested as an empty string and fails on its length. Messages are translated
 * when the schema is created.
 */
export const createPasswordSchema = (options?: Options): StringSchema =>
  string().test('password', i18n.t('form.error.password_requirements'), (password = '') =>
    requirementsOf(options).every((key) => passwordRequirements[key](password)),
  );

/** The second entry of a new password. */
export const createConfirmationSchema = () =>
  string()
    .required(i18n.t('form.error.required'))
    .test('same', i18n.t('form.error.password_not_match'), (repeated, { parent }) =>
      repeated ? repeated === parent.password : true,
    );

export function usePasswordValidation({ enableSpecialChar = false }: Options = {}) {
  const { t } = useTranslation();
  return useMemo(
    () => ({
      getRequirementText: (key: Requirement) => t(textKeys[key]),
      validateRequirements: (password: string) =>
        Object.fromEntries(
          requirementsOf({ enableSpecialChar }).map((key) => [key, passwordRequirements[key](password)]),
        ),
    }),
    [enableSpecialChar, t],
  );
}
