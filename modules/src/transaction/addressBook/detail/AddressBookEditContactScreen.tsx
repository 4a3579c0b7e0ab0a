import { useNavigation } from '@react-navigation/native';
import { NetworkLogo } from 'modules/coins/public';
import { AddressLine, OwnerForm, RenameForm } from 'modules/contacts/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import {
  AddressBookContactCard,
  type ContactChanges,
  useMutateUpdateContact,
} from 'modules/transaction/send/recipient/public';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { saveContact } from '../saveContact';
import { useContact } from './useContact';

/** Renames a contact and, behind an address outside of Dovra, changes who it belongs to. */
export default function AddressBookEditContactScreen() {
  const { route, t } = useCommonProps<'AddressBookEditContactScreen'>();
  const { contact, isDovraUser } = route.params;
  const { network } = useContact(contact);
  const { mutateAsync: update } = useMutateUpdateContact();
  useNavigationHeader({ navigation: useNavigation(), title: t('addressbook.header.change_address') });
  const save = (changes: Omit<ContactChanges, 'id'>) => saveContact(() => update({ id: contact.id, ...changes }));
  const { contact_name, blockchain_contact, dovra_contact } = contact;
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        bounces={false}
        bottomOffset={120}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
      >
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
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
