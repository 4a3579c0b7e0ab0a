/*
 * Offers the reasons as radio buttons and lets the customer go on once `hasReason` accepts the
 * form. The choice is written straight into the shared form, where the later preview finds it, so
 * `onSubmit` carries no value.
 */
import { FormField, useFormContext, useFormWatch } from 'modules/shared/form/form';
import { K_ACCOUNT_DELETION_REASON_DATA } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { RequestPage } from '../RequestPage';
import { DeleteAccountReasonRadioButtonGroup } from './DeleteAccountReasonRadioButtonGroup';
import { type DeleteAccountForm, hasReason } from './deleteAccountForm';

/** Why the customer wants to go. */
export function RequestDeleteAccountReason({ onSubmit }: { onSubmit: () => void }) {
  const { t } = useTranslation();
  const { control } = useFormContext<DeleteAccountForm>();
  // Watching the form renders this step again on each change, which keeps the button in line with
  // it. An empty `deleteReason` blocks it, and so does the "other" reason while its text is below
  // the minimum length.
  const values = useFormWatch({ control }) as DeleteAccountForm;
  return (
    <RequestPage
      title={t('delete.reason.title')}
      footer={
        <Button disabled={!hasReason(values)} onPress={onSubmit} testID="btn-continue">
          {t('delete.reason.cta')}
        </Button>
      }
    >
      <FormField
        control={control}
        name="deleteReason"
        render={({ field: { value, onChange } }) => (
          <DeleteAccountReasonRadioButtonGroup
            options={K_ACCOUNT_DELETION_REASON_DATA}
            value={value}
            onChange={onChange}
          />
        )}
      />
    </RequestPage>
  );
}
