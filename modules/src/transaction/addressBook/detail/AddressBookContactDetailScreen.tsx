/*
 * Shows a contact with the means to delete and edit it. Name, address and memo come from the
 * record in the route, while useContact adds the wallet, the network and the username behind the
 * address.
 */
import { getTokenNameFromWalletChild, RUPIAH_COLOR, WalletLogo } from 'modules/coins/public';
import { ContactPage, useDeletion } from 'modules/contacts/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useMutateDeleteContact } from '../queries';
import { useContact } from './useContact';

/** One saved recipient. */
export default function AddressBookContactDetailScreen() {
  const { navigationService, route } = useCommonProps<'AddressBookContactDetailScreen'>();
  const { contact } = route.params;
  const { contact_name, dovra_contact, blockchain_contact } = contact;
  // `owner` is a username, not a record. The edit screen gets it as `isDovraUser` and picks its
  // form by it.
  const { isDovra, wallet, network, owner } = useContact(contact);
  const deleteContact = useDeletion(useMutateDeleteContact().mutateAsync);
  // Owner details are passed only for an address with no known username behind it. If such a
  // contact has no blockchain record, an empty object goes in instead of undefined.
  return (
    <ContactPage
      name={contact_name}
      username={isDovra ? dovra_contact?.username : undefined}
      address={blockchain_contact?.address}
      memo={blockchain_contact?.memo}
      asset={
        wallet && {
          logo: <WalletLogo wallet={wallet} width={24} height={24} />,
          name: `${wallet.name} (${getTokenNameFromWalletChild(network)})`,
          network: network?.tokenType,
          color: wallet.currencyGroup === 'IDR' ? RUPIAH_COLOR : wallet.color,
        }
      }
      owner={isDovra || owner ? undefined : (blockchain_contact ?? {})}
      onDelete={deleteContact}
      onEdit={() => void navigationService.push('AddressBookEditContactScreen', { contact, isDovraUser: owner })}
    />
  );
}
