import { SwipeableRow } from 'modules/shared/controls/SwipeableRow';
import { EmptyState } from 'modules/shared/states/EmptyState';
import {
  type AddressBookContact,
  AddressBookContactCard,
  K_CONTACT_TYPE_WEB3,
} from 'modules/transaction/send/recipient/public';
import { RefreshControl } from 'packages/components';
import { SectionList } from 'packages/components/screen/SectionList';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { Separator, Text } from 'packages/tessel-ui';
import { useMemo } from 'react';
import { useDeleteContact } from './AddressBookContactDeleteBottomSheet';
import { getGroupedContacts } from './getGroupedContacts';
import { useIsWeb3WalletUserAddressesEnabled, useQueryWeb3WalletUserAddresses } from './queries';
import { useIsSwipeNew } from './useIsSwipeNew';

/** Stands for all addresses of the customer's own web3 wallet. */
const web3Wallet: AddressBookContact = { id: '', user_id: '', contact_name: '', type: K_CONTACT_TYPE_WEB3 };

/** The customer's contacts by their first letter. */
export function AddressBookAlphabetSectionList({ contacts = [] }: { contacts?: AddressBookContact[] }) {
  const { t } = useTranslation();
  const { isRefresh, refetchAll } = useGroupQuery();
  const isWeb3On = useIsWeb3WalletUserAddressesEnabled();
  const { data: web3Addresses = [] } = useQueryWeb3WalletUserAddresses({ enabled: isWeb3On });
  const deleteContact = useDeleteContact();
  const isSwipeNew = useIsSwipeNew();
  const grouped = useMemo(() => getGroupedContacts(contacts), [contacts]);
  const own = { title: t('send.select_address.section_title.web3'), data: [web3Wallet] };
  const sections = isWeb3On && web3Addresses.length ? [own, ...grouped] : grouped;

  return (
    <SectionList
      style={{ flex: 1 }}
      contentContainerStyle={{ flexGrow: 1 }}
      sections={sections}
      keyExtractor={({ id }) => id}
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      renderSectionHeader={({ section }) => <AddressBookSectionHeader title={section.title} />}
      ItemSeparatorComponent={Separator}
      renderItem={({ item: contact, index }) =>
        contact === web3Wallet ? (
          <AddressBookContactCard
            contact={contact}
            onPress={() => void navigationService.push('AddressBookWeb3DetailScreen')}
          />
        ) : (
          <SwipeableRow
            label={t('addressbook.popup.delete.button_delete')}
            isShown={isSwipeNew && index === 0}
            onPress={(close) => deleteContact(contact, close)}
          >
            <AddressBookContactCard
              contact={contact}
              isShowNetwork
              suffixTestID="address-book"
              onPress={() => void navigationService.push('AddressBookContactDetailScreen', { contact })}
            />
          </SwipeableRow>
        )
      }
      ListEmptyComponent={
        <EmptyState
          title={t('settings.addressbook.empty_space.title')}
          text={t('settings.addressbook.empty_space.desc')}
        />
      }
    />
  );
}

const AddressBookSectionHeader = ({ title }: { title: string }) => (
  <Text variant="label12" color="inkTertiary" bg="canvasSecondary" px="m" py="xxs" accessibilityRole="header">
    {title}
  </Text>
);
