import { StackActions, useNavigation } from '@react-navigation/native';
import { saveWithPin } from 'modules/contacts/public';
import { navigationService } from 'packages/navigation';
import type { ProAddressBookEntry } from './api';

/** Asks for the PIN, changes the address book, and shows the entry above the list, which stays as it was opened. */
export function useSaveEntry() {
  const navigation = useNavigation();
  return (save: () => Promise<ProAddressBookEntry | undefined>) =>
    saveWithPin('MFAPinScreen', save, async (contact) => {
      const routes = navigation.getState()?.routes ?? [];
      const list = routes.findLastIndex(({ name }) => name === 'ProAddressBookScreen');
      if (list < 0) await navigationService.leadTo({ name: 'ProAddressBookScreen' });
      else await navigationService.dispatch(StackActions.pop(routes.length - 1 - list));
      if (contact) await navigationService.navigate('ProAddressBookDetailScreen', { contact });
    });
}
