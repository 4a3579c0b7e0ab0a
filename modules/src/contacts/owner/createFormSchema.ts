import type { TFunction } from 'i18next';
import { object, string } from 'yup';
import { nameError } from '../forms/nameError';

/** A contact has a name that no other one has; for a send only its recipient counts. */
export const createFormSchema = (t: TFunction, taken: readonly string[] | undefined) => {
  const required = string().min(1, t('form.error.required')).required(t('form.error.required'));
  const name = string()
    .defined()
    .test((value, { createError }) => {
      const message = taken && nameError(value, taken);
      return message ? createError({ message }) : true;
    });
  return object({ fullname: required, residentialAddress: required, name });
};
