/*
 * Draws the saved contacts as a list, with an extra card on top for the addresses of the web3
 * wallet. The contacts come in as a prop, while the web3 addresses are queried here and only
 * decide whether that card is shown. Pressing a contact opens its detail page with the whole
 * record in the route; the page behind the web3 card gets no parameters.
 */
import { ContactList, ContactListHeading, useDeletion } from 'modules/contacts/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import {
  type AddressBookContact,
  AddressBookContactCard,
  K_CONTACT_TYPE_WEB3,
} from 'modules/transaction/send/recipient/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import {
  useIsWeb3WalletUserAddressesEnabled,
  useMutateDeleteContact,
  useQueryWeb3WalletUserAddresses,
} from './queries';

/** Stands for all addresses of the customer's own web3 wallet. */
const web3Wallet: AddressBookContact = { id: '', user_id: '', contact_name: '', type: K_CONTACT_TYPE_WEB3 };

/**
 * Declared outside of the component, so the list gets the same function on every render.
 */
const nameOf = ({ contact_name }: AddressBookContact) => contact_name;

/** The customer's contacts by their first letter. */
export function AddressBookAlphabetSectionList({ contacts }: { contacts: AddressBookContact[] }) {
  const { t } = useTranslation();
  const isWeb3On = useIsWeb3WalletUserAddressesEnabled();
  // The default of an empty list covers the time before there is data, so the web3 heading and
  // card stay away until at least one address has come.
  const { data: web3Addresses = [] } = useQueryWeb3WalletUserAddresses({ enabled: isWeb3On });
  const deleteContact = useDeletion(useMutateDeleteContact().mutateAsync);
  return (
    <ContactList
      contacts={contacts}
      nameOf={nameOf}
      onDelete={deleteContact}
      head={
        isWeb3On && web3Addresses.length > 0 ? (
          <>
            <ContactListHeading>{t('send.select_address.section_title.web3')}</ContactListHeading>
            <AddressBookContactCard
              contact={web3Wallet}
              onPress={() => void navigationService.push('AddressBookWeb3DetailScreen')}
            />
          </>
        ) : undefined
      }
      renderContact={(contact) => (
        <AddressBookContactCard
          contact={contact}
          isShowNetwork
          suffixTestID="address-book"
          onPress={() => void navigationService.push('AddressBookContactDetailScreen', { contact })}
        />
      )}
      empty={
        <EmptyState
          title={t('settings.addressbook.empty_space.title')}
          text={t('settings.addressbook.empty_space.desc')}
        />
      }
    />
  );
}
