/*
 * Connects the shared username form to the exchange's address book, with the names already taken
 * passed in.
 */
import { FormPage, UsernameForm } from 'modules/contacts/public';
import { useTranslation } from 'packages/i18n';
import { useMutateAddWithdrawalUsername, useTakenNames } from './queries';
import { useSaveEntry } from './useSaveEntry';

/** Saves somebody on Dovra. */
export default function ProAddOffChainAddressScreen() {
  const { t } = useTranslation();
  // The promise form of the mutation is used, so that save receives the outcome of the request.
  const { mutateAsync: add } = useMutateAddWithdrawalUsername('snackbar.address_created');
  const save = useSaveEntry();
  return (
    <FormPage title={t('settings.addressbook.header_new_address')} isPadded>
      <UsernameForm
        taken={useTakenNames()}
        onSubmit={({ name, username }) => save(() => add({ label: name, username }))}
      />
    </FormPage>
  );
}
