import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { CreateBlockchainContactForm } from './CreateBlockchainContactForm';
import { CreateDovraContactForm } from './CreateDovraContactForm';

export default function AddressBookCreateContactScreen() {
  const { route, t } = useCommonProps<'AddressBookCreateContactScreen'>();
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
          <CreateDovraContactForm />
        )}
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}
