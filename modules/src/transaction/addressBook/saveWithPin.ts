import type { AddressBookContact } from 'modules/transaction/send/recipient/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';

/**
 * Asks for the PIN, changes the address book, and shows the contact above it. After a failure only the PIN goes: what was
 * typed stays.
 */
export const saveWithPin = (save: () => Promise<AddressBookContact | undefined>) =>
  void navigationService.navigate('AuthenticatePinScreen', {
    onAuthenticate: async () => {
      const saved = await coverWhile(save).then(
        (contact) => ({ contact }),
        () => undefined,
      );
      // The app may have been locked meanwhile, and opened by somebody else.
      if (!navigationService.isInView('AuthenticatePinScreen')) return;
      if (!saved) return void navigationService.back();
      void endTask();
      // One after the other, so that the browser has an entry for the list to go back to.
      await navigationService.resetWithHomeScreen('AddressBookScreen');
      if (saved.contact) await navigationService.navigate('AddressBookContactDetailScreen', { contact: saved.contact });
    },
  });
