import { useNavigation } from '@react-navigation/native';
import { askContactType, ContactList, useDeletion } from 'modules/contacts/public';
import { useMarketRules } from 'modules/pro/core/live/public';
import { useProStore } from 'modules/pro/core/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { Section } from 'packages/components/states/Section';
import { Box, Button, useNavigationHeader } from 'packages/tessel-ui';
import type { ProAddressBookEntry } from './api';
import { EntryRow } from './EntryRow';
import { useMutateDeleteAddress, useQueryProAddressBook } from './queries';

const nameOf = ({ label }: ProAddressBookEntry) => label;

/** Where the customer sends to from Pro; for who asks for a recipient, a press chooses one. */
export default function ProAddressBookScreen() {
  const { navigationService, route, t } = useCommonProps<'ProAddressBookScreen'>();
  const { asset, hideDovraContacts = false, onPressItem } = route.params ?? {};
  const { data, ...book } = useQueryProAddressBook(asset);
  const deleteEntry = useDeletion(useMutateDeleteAddress().mutateAsync);
  useMarketRules();
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.settings.menu.pro.address') });

  const add = async () => {
    const type = await askContactType();
    if (type === 'username') return navigationService.push('ProAddOffChainAddressScreen');
    if (type !== 'address') return undefined;
    if (!asset) return navigationService.push('ProAddressBookAssetSelectionScreen');
    const name = useProStore.getState().assetProperties.tokens?.[asset]?.name ?? '';
    return navigationService.push('ProAddOnChainAddressScreen', { asset: { name, symbol: asset } });
  };
  const list = (entries: ProAddressBookEntry[]) => (
    <ContactList
      contacts={entries}
      nameOf={nameOf}
      onDelete={deleteEntry}
      renderContact={(contact) => (
        <EntryRow
          entry={contact}
          onPress={() =>
            onPressItem ? onPressItem(contact) : void navigationService.push('ProAddressBookDetailScreen', { contact })
          }
        />
      )}
      empty={<EmptyState title={t('pro.addressbook.no_address.title')} text={t('pro.addressbook.no_address.desc')} />}
    />
  );
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={{ ...book, data: hideDovraContacts ? data?.filter((entry) => 'address' in entry) : data }}
        loading={
          <Box flex={1} p="m">
            <RowShapes length={6} />
          </Box>
        }
        failed={(retry) => <BasicErrorView retry={retry} />}
        empty={list([])}
      >
        {list}
      </Section>
      <Box px="m" py="s" borderTopWidth={1} borderColor="outline">
        <Button onPress={() => void add()} testID="btn-add-new-address">
          {t('pro.addressbook.cta.new')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
