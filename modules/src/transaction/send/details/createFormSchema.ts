import type { TFunction } from 'i18next';
import { object, string } from 'yup';

/** A contact has a name; for a send only its recipient counts. */
export const createFormSchema = (t: TFunction, isEdit: boolean) => {
  const required = string().min(1, t('form.error.required')).required(t('form.error.required'));
  return object({ fullname: required, residentialAddress: required, name: isEdit ? required : string().defined() });
};
