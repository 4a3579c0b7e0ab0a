/*
 * Offers one of two forms, depending on the kind of entry: a username can only be renamed, an
 * address can also get another owner. Both end in the same update request, wrapped in save.
 */
import { AddressLine, FormPage, OwnerForm, RenameForm } from 'modules/contacts/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EntryRow, NetworkLogo } from './EntryRow';
import { useMutateUpdateAddress, useTakenNames } from './queries';
import { useSaveEntry } from './useSaveEntry';

/** Renames an entry and, behind an address, changes who it belongs to. Where it leads to stays. */
export default function ProAddressBookEditScreen() {
  const { route, t } = useCommonProps<'ProAddressBookEditScreen'>();
  const { contact } = route.params;
  // The request has one shape for both kinds. A username entry sends its id as address_id and
  // leaves the owner's fields empty, while an address sends its own address_id with the fields of
  // the form.
  const { mutateAsync: update } = useMutateUpdateAddress();
  // The entry's present label is passed along, which the pages that add an entry have no need to
  // do.
  const taken = useTakenNames(contact.label);
  const save = useSaveEntry();
  return (
    <FormPage title={t('addressbook.cta.change_address')}>
      {'username' in contact ? (
        <RenameForm
          name={contact.label}
          taken={taken}
          onSubmit={(label) =>
            save(() => update({ address_id: contact.id, label, full_name: '', residential_address: '' }))
          }
        >
          <EntryRow entry={contact} noPadding />
        </RenameForm>
      ) : (
        <OwnerForm
          owner={contact}
          contact={{
            name: contact.label,
            taken,
            address: (
              <AddressLine
                address={contact.address}
                network={contact.network}
                logo={<NetworkLogo name={contact.network} />}
              />
            ),
          }}
          buttonText={t('send.save_address.button.save')}
          onSubmit={({ contact_name: label, ...owner }) =>
            save(() => update({ address_id: contact.address_id, label, ...owner }))
          }
        />
      )}
    </FormPage>
  );
}
