import { useNavigation } from '@react-navigation/native';
import { askContactType } from 'modules/contacts/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { K_CONTACT_TYPE_DOVRA, useQueryContacts } from 'modules/transaction/send/recipient/public';
import { useAuth } from 'packages/auth';
import { ScreenContainer } from 'packages/components';
import { Section } from 'packages/components/states/Section';
import { Box, Button, useNavigationHeader } from 'packages/tessel-ui';
import { AddressBookAlphabetSectionList } from './AddressBookAlphabetSectionList';

/** Everybody whom the customer has saved. */
export default function AddressBookScreen() {
  const { navigationService, t } = useCommonProps();
  const { isLoggedIn } = useAuth();
  const contacts = useQueryContacts();
  useNavigationHeader({ navigation: useNavigation(), title: t('settings.addressbook.header') });

  const add = async () => {
    const type = await askContactType();
    if (type === 'address') void navigationService.push('AddressBookChooseTokenScreen');
    if (type !== 'username') return;
    if (isLoggedIn) void navigationService.push('AddressBookCreateContactScreen', { type: K_CONTACT_TYPE_DOVRA });
    else void navigationService.push('RegisterScreen');
  };
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={isLoggedIn ? contacts : { ...contacts, data: [] }}
        loading={
          <Box flex={1} p="m">
            <RowShapes length={6} />
          </Box>
        }
        failed={(retry) => <BasicErrorView retry={retry} />}
        empty={<AddressBookAlphabetSectionList contacts={[]} />}
      >
        {(list) => <AddressBookAlphabetSectionList contacts={list} />}
      </Section>
      <Box px="m" py="s" borderTopWidth={1} borderColor="outline">
        <Button onPress={() => void add()} testID="btn-add-new-address">
          {t('settings.addressbook.button_add')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
