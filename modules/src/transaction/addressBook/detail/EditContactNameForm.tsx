/*
 * Changes the name that a contact is saved by. The typed name is kept here until the button passes
 * it to `onSubmit`, and the saving itself is up to the parent.
 */
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { type AddressBookContact, AddressBookContactCard } from 'modules/transaction/send/recipient/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { useState } from 'react';

type Props = { contact: AddressBookContact; onSubmit: (changes: { contact_name: string }) => void };

/** All that can be changed of another customer is the name that they are saved by. */
export function EditContactNameForm({ contact, onSubmit }: Props) {
  const { t } = useTranslation();
  // The contact gives only the first value: a later change of the prop doesn't overwrite what
  // stands in the field.
  const [name, setName] = useState(contact.contact_name);
  // An empty name shows the error and also disables the button. The card is drawn from the contact
  // as it was passed in, so it doesn't follow the typing.
  return (
    <Box flex={1} p="m" gap="m">
      <RetailTextInput
        label={t('settings.addressbook.new_address.name')}
        value={name}
        onChangeText={setName}
        errorLabel={name ? undefined : t('form.error.required')}
        autoFocus
        testID="input-contact-name"
      />
      <AddressBookContactCard contact={contact} isShowNetwork isShowTokenName={false} noPadding />
      <Box flex={1} justifyContent="flex-end">
        <Button disabled={!name} onPress={() => onSubmit({ contact_name: name })} testID="btn-save">
          {t('send.save_address.button.save')}
        </Button>
      </Box>
    </Box>
  );
}
