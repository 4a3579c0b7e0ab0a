import type { AddressBookContact } from 'modules/transaction/send/recipient/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { navigationService } from 'packages/navigation';

/**
 * Asks for the PIN, changes the address book, and shows the contact above it. After a failure only the PIN goes: what was
 * typed stays.
 */
export const saveWithPin = (save: () => Promise<AddressBookContact | undefined>) =>
  void navigationService.navigate('AuthenticatePinScreen', {
    onAuthenticate: () =>
      coverWhile(save).then(
        async (contact) => {
          // One after the other, so that the browser has an entry for the list to go back to.
          await navigationService.resetWithHomeScreen('AddressBookScreen');
          if (contact) await navigationService.navigate('AddressBookContactDetailScreen', { contact });
        },
        () => navigationService.back(),
      ),
  });
