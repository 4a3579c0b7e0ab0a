/*
 * Picks the form for a new contact by the route's parameters. The username form is saved from
 * here, while the address form sends its own request.
 */
import { FormPage, UsernameForm } from 'modules/contacts/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useMutateCreateContact } from 'modules/transaction/send/recipient/public';
import { saveContact } from '../saveContact';
import { CreateBlockchainContactForm } from './CreateBlockchainContactForm';

export default function AddressBookCreateContactScreen() {
  const { route, t } = useCommonProps<'AddressBookCreateContactScreen'>();
  const { mutateAsync: create } = useMutateCreateContact();
  // The presence of `wallet` decides, not the `type` that is passed along; the `in` check also
  // narrows the parameters for TypeScript.
  return (
    <FormPage title={t('settings.addressbook.header_new_address')} isPadded>
      {'wallet' in route.params ? (
        <CreateBlockchainContactForm wallet={route.params.wallet} />
      ) : (
        <UsernameForm onSubmit={({ name, username }) => saveContact(() => create({ contact_name: name, username }))} />
      )}
    </FormPage>
  );
}
