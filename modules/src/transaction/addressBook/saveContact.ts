import { saveWithPin } from 'modules/contacts/public';
import type { AddressBookContact } from 'modules/transaction/send/recipient/public';
import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';

/** Asks for the PIN, changes the address book, and shows the contact above it. */
export const saveContact = (save: () => Promise<AddressBookContact | undefined>) =>
  saveWithPin('AuthenticatePinScreen', save, async (contact) => {
    void endTask();
    // One after the other, so that the browser has an entry for the list to go back to.
    await navigationService.resetWithHomeScreen('AddressBookScreen');
    if (contact) await navigationService.navigate('AddressBookContactDetailScreen', { contact });
  });
