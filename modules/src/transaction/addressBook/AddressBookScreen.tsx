/*
 * Shows the saved contacts and starts the adding of a new one. The query goes to the page, which
 * calls its child function with the list to draw.
 */
import { askContactType, ContactBookPage } from 'modules/contacts/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { K_CONTACT_TYPE_DOVRA, useQueryContacts } from 'modules/transaction/send/recipient/public';
import { useAuth } from 'packages/auth';
import { AddressBookAlphabetSectionList } from './AddressBookAlphabetSectionList';

/** Everybody whom the customer has saved. */
export default function AddressBookScreen() {
  const { navigationService, t } = useCommonProps();
  const { isLoggedIn } = useAuth();
  const contacts = useQueryContacts();

  const add = async () => {
    const type = await askContactType();
    // No login is needed yet, because the token screen checks it once a currency is pressed.
    if (type === 'address') void navigationService.push('AddressBookChooseTokenScreen');
    // Any other answer ends here, including an address, which was sent on above.
    if (type !== 'username') return;
    if (isLoggedIn) void navigationService.push('AddressBookCreateContactScreen', { type: K_CONTACT_TYPE_DOVRA });
    else void navigationService.push('RegisterScreen');
  };
  // Without a login an empty list takes the place of the data, while the rest of the query's state
  // is kept.
  return (
    <ContactBookPage
      title={t('settings.addressbook.header')}
      of={isLoggedIn ? contacts : { ...contacts, data: [] }}
      addText={t('settings.addressbook.button_add')}
      onAdd={() => void add()}
    >
      {(list) => <AddressBookAlphabetSectionList contacts={list} />}
    </ContactBookPage>
  );
}
