import { useNavigation } from '@react-navigation/native';
import { UsernameForm } from 'modules/contacts/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useMutateCreateContact } from 'modules/transaction/send/recipient/public';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { saveContact } from '../saveContact';
import { CreateBlockchainContactForm } from './CreateBlockchainContactForm';

export default function AddressBookCreateContactScreen() {
  const { route, t } = useCommonProps<'AddressBookCreateContactScreen'>();
  const { mutateAsync: create } = useMutateCreateContact();
  useNavigationHeader({ navigation: useNavigation(), title: t('settings.addressbook.header_new_address') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, padding: 16 }}
      >
        {'wallet' in route.params ? (
          <CreateBlockchainContactForm wallet={route.params.wallet} />
        ) : (
          <UsernameForm
            onSubmit={({ name, username }) => saveContact(() => create({ contact_name: name, username }))}
          />
        )}
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
