/*
 * Lists the consequences as checkboxes and holds the button back until `hasReviewedAll` finds
 * every one of them ticked. The ticks live in the shared form as titles, so `onSubmit` only
 * signals that the step is done.
 */
import { FormField, useFormContext, useFormWatch } from 'modules/shared/form/form';
import { K_DELETE_ACCOUNT_REVIEW_DATA } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { RequestPage } from '../RequestPage';
import { DeleteAccountReviewCheckboxGroup } from './DeleteAccountReviewCheckboxGroup';
import { type DeleteAccountForm, hasReviewedAll } from './deleteAccountForm';

/** What comes with a deletion. The customer ticks each point before going on. */
export function RequestDeleteAccountReview({ onSubmit }: { onSubmit: () => void }) {
  const { t } = useTranslation();
  const { control } = useFormContext<DeleteAccountForm>();
  // Watched rather than read once, so that each tick renders the button again. Order and number of
  // ticks do not count: every title of `K_DELETE_ACCOUNT_REVIEW_DATA` has to be in the list, and a
  // changed title would no longer match one already ticked.
  const values = useFormWatch({ control }) as DeleteAccountForm;
  return (
    <RequestPage
      title={t('delete.important.title')}
      footer={
        <Button disabled={!hasReviewedAll(values)} onPress={onSubmit} testID="btn-continue">
          {t('delete.reason.cta')}
        </Button>
      }
    >
      <FormField
        control={control}
        name="deleteAccountReview"
        render={({ field: { value, onChange } }) => (
          <DeleteAccountReviewCheckboxGroup options={K_DELETE_ACCOUNT_REVIEW_DATA} value={value} onChange={onChange} />
        )}
      />
    </RequestPage>
  );
}
