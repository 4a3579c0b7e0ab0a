/*
 * Lists the saved entries and serves two uses. Opened plainly, a press leads to the entry's
 * details; opened with onPressItem, the press hands the entry to the caller instead. An asset in
 * the params narrows the query and also shortens the way to a new address.
 */
import { askContactType, ContactBookPage, ContactList, useDeletion } from 'modules/contacts/public';
import { useMarketRules } from 'modules/pro/core/live/public';
import { useProStore } from 'modules/pro/core/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import type { ProAddressBookEntry } from './api';
import { EntryRow } from './EntryRow';
import { useMutateDeleteAddress, useQueryProAddressBook } from './queries';

/**
 * Defined outside of the component, so that the list gets the same function at every render.
 */
const nameOf = ({ label }: ProAddressBookEntry) => label;

/** Where the customer sends to from Pro; for who asks for a recipient, a press chooses one. */
export default function ProAddressBookScreen() {
  const { navigationService, route, t } = useCommonProps<'ProAddressBookScreen'>();
  // The route can be opened without params, in which case every entry is listed.
  const { asset, hideDovraContacts = false, onPressItem } = route.params ?? {};
  // The data is split off because it may be filtered down to addresses, while the rest of the
  // query's state goes on unchanged. Data that has not come stays undefined and does not turn into
  // an empty list.
  const { data, ...book } = useQueryProAddressBook(asset);
  const deleteEntry = useDeletion(useMutateDeleteAddress().mutateAsync);
  useMarketRules();

  // Asks for the kind first, and any answer but the two known ones ends it without a new page. For
  // an address, the asset picker is skipped when the asset is already known from the params.
  const add = async () => {
    const type = await askContactType();
    if (type === 'username') return navigationService.push('ProAddOffChainAddressScreen');
    if (type !== 'address') return undefined;
    if (!asset) return navigationService.push('ProAddressBookAssetSelectionScreen');
    // Builds the same params as the asset picker's page, with an empty name where the store knows
    // none.
    const name = useProStore.getState().assetProperties.tokens?.[asset]?.name ?? '';
    return navigationService.push('ProAddOnChainAddressScreen', { asset: { name, symbol: asset } });
  };
  return (
    <ContactBookPage
      title={t('pro.settings.menu.pro.address')}
      of={{ ...book, data: hideDovraContacts ? data?.filter((entry) => 'address' in entry) : data }}
      addText={t('pro.addressbook.cta.new')}
      onAdd={() => void add()}
    >
      {(entries) => (
        <ContactList
          contacts={entries}
          nameOf={nameOf}
          onDelete={deleteEntry}
          renderContact={(contact) => (
            <EntryRow
              entry={contact}
              onPress={() =>
                onPressItem
                  ? onPressItem(contact)
                  : void navigationService.push('ProAddressBookDetailScreen', { contact })
              }
            />
          )}
          empty={
            <EmptyState title={t('pro.addressbook.no_address.title')} text={t('pro.addressbook.no_address.desc')} />
          }
        />
      )}
    </ContactBookPage>
  );
}
