/*
 * Edits the contact from the route with one of two forms. An address with no known username behind
 * it gets the form with the owner's details, and otherwise only the name can be changed. Both
 * forms end in the same `save`.
 */
import { NetworkLogo } from 'modules/coins/public';
import { AddressLine, FormPage, OwnerForm, RenameForm } from 'modules/contacts/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import {
  AddressBookContactCard,
  type ContactChanges,
  useMutateUpdateContact,
} from 'modules/transaction/send/recipient/public';
import { saveContact } from '../saveContact';
import { useContact } from './useContact';

/** Renames a contact and, behind an address outside of Dovra, changes who it belongs to. */
export default function AddressBookEditContactScreen() {
  const { route, t } = useCommonProps<'AddressBookEditContactScreen'>();
  // Despite its name, `isDovraUser` holds the owner's username or undefined.
  const { contact, isDovraUser } = route.params;
  const { network } = useContact(contact);
  const { mutateAsync: update } = useMutateUpdateContact();
  // The forms pass only changes; the id comes from the route's contact.
  const save = (changes: Omit<ContactChanges, 'id'>) => saveContact(() => update({ id: contact.id, ...changes }));
  const { contact_name, blockchain_contact, dovra_contact } = contact;
  // The owner form's answer is split up: `contact_name` stays on top and the rest moves down, so {
  // contact_name: 'Mum', full_name: 'X' } is saved as { contact_name: 'Mum', blockchain_contact: {
  // full_name: 'X' } }.
  return (
    <FormPage title={t('addressbook.cta.change_address')}>
      {blockchain_contact && !dovra_contact?.username && !isDovraUser ? (
        <OwnerForm
          owner={blockchain_contact}
          contact={{
            name: contact_name,
            address: (
              <AddressLine
                address={blockchain_contact.address}
                network={network?.tokenType}
                logo={network && <NetworkLogo network={network} size={16} />}
              />
            ),
          }}
          buttonText={t('send.save_address.button.save')}
          onSubmit={({ contact_name, ...person }) => save({ contact_name, blockchain_contact: person })}
        />
      ) : (
        <RenameForm name={contact_name} onSubmit={(name) => save({ contact_name: name })}>
          <AddressBookContactCard contact={contact} isShowNetwork isShowTokenName={false} noPadding />
        </RenameForm>
      )}
    </FormPage>
  );
}
