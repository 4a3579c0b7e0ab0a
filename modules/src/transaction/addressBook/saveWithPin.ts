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
        (contact) =>
          navigationService.resetBulkWithHomeScreen([
            { name: 'AddressBookScreen' },
            ...(contact ? [{ name: 'AddressBookContactDetailScreen' as const, params: { contact } }] : []),
          ]),
        () => navigationService.back(),
      ),
  });
