import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import {
  type ContactChanges,
  CreateBlockchainAddressDetailForm,
  useMutateUpdateContact,
} from 'modules/transaction/send/recipient/public';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { saveWithPin } from '../saveWithPin';
import { EditContactNameForm } from './EditContactNameForm';

/** Renames a contact and, behind an address outside of Dovra, changes who it belongs to. */
export default function AddressBookEditContactScreen() {
  const { route, t } = useCommonProps<'AddressBookEditContactScreen'>();
  const { contact, isDovraUser } = route.params;
  const { mutateAsync: update } = useMutateUpdateContact();
  useNavigationHeader({ navigation: useNavigation(), title: t('addressbook.header.change_address') });
  const save = (changes: Omit<ContactChanges, 'id'>) => saveWithPin(() => update({ id: contact.id, ...changes }));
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
          <CreateBlockchainAddressDetailForm
            isEdit
            blockchainContact={blockchain_contact}
            contactName={contact_name}
            buttonText={t('send.save_address.button.save')}
            onSubmit={({ contact_name, ...person }) => save({ contact_name, blockchain_contact: person })}
          />
        ) : (
          <EditContactNameForm contact={contact} onSubmit={save} />
        )}
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
