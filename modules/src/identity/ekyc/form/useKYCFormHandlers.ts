import { useTranslation } from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';
import { useEffect, useEffectEvent } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { type IdentityDraft, saveDraft } from '../draft/draft';

type Options<Values extends FieldValues> = {
  form: Pick<UseFormReturn<Values>, 'watch' | 'getValues' | 'trigger'>;
  /** Where the page has names of its own for what it edits. */
  customDataTransform?: (values: Values) => IdentityDraft;
  onNext: () => void;
};

const asTheyAre = (values: FieldValues): IdentityDraft => values;

/** Saves a page of the form with each change by the customer, and leads on once all of it is right. */
export function useKYCFormHandlers<Values extends FieldValues>({
  form,
  customDataTransform = asTheyAre,
  onNext,
}: Options<Values>) {
  const { t } = useTranslation();
  const { watch, getValues, trigger } = form;
  const save = useEffectEvent(() => saveDraft(customDataTransform(getValues())));
  useEffect(() => {
    const { unsubscribe } = watch((_values, { type }) => {
      if (type === 'change') save();
    });
    return unsubscribe;
  }, [watch]);

  const handleSubmit = async () => {
    if (!(await trigger(undefined, { shouldFocus: true }))) {
      return SnackbarService.show({ type: 'danger', description: t('kyc.snackbar.missing_field') });
    }
    saveDraft(customDataTransform(getValues()));
    onNext();
  };
  return { handleSubmit: () => void handleSubmit() };
}
