import { coverWhile } from 'packages/components/popup/coverWhile';
import { navigationService } from 'packages/navigation';

/**
 * Asks for the PIN, changes an address book, and hands on the contact as it is now. After a failure only the PIN goes: what
 * was typed stays.
 */
export const saveWithPin = <Contact>(
  gate: 'AuthenticatePinScreen' | 'MFAPinScreen',
  save: () => Promise<Contact>,
  /** Leads on, so that no way back leads to the form or to the PIN. */
  showSaved: (contact: Contact) => unknown,
) =>
  void navigationService.navigate(gate, {
    onAuthenticate: async () => {
      const saved = await coverWhile(save).then(
        (contact) => ({ contact }),
        () => undefined,
      );
      // The app may have been locked meanwhile, and opened by somebody else.
      if (!navigationService.isInView(gate)) return;
      if (saved) await showSaved(saved.contact);
      else await navigationService.back();
    },
  });
