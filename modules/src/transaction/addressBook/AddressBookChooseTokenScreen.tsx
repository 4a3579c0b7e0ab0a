/*
 * Lets the customer pick the currency of a new address. The wallets and the token settings are two
 * queries, combined into one list, and the pressed wallet goes on to the form for a new contact.
 * The list is also shown without a login, but a press then leads to registration.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryWallets, useQueryWalletTokenSettings } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { AssetList } from 'modules/transaction/assetPicker/public';
import { K_CONTACT_TYPE_BLOCKCHAIN } from 'modules/transaction/send/recipient/public';
import { useAuth } from 'packages/auth';
import { combineQueries } from 'packages/network';
import { useNavigationHeader } from 'packages/tessel-ui';

/** Whose address it will be: only currencies that can be sent to one. */
export default function AddressBookChooseTokenScreen() {
  const { navigationService, t } = useCommonProps();
  const { isLoggedIn } = useAuth();
  useNavigationHeader({ navigation: useNavigation(), title: t('settings.addressbook.title_select_token') });
  // The filter works on whole wallets: one with the tokens A and B, of which only A is enabled for
  // sending, stays in the list and keeps both networks.
  const sendable = combineQueries([useQueryWallets(), useQueryWalletTokenSettings()], (wallets, settings) => {
    // A set, so that looking up a network's token doesn't walk through the settings again.
    const open = new Set(settings.filter((entry) => entry.isSendBlockchainEnabled).map(({ token }) => token));
    return wallets.filter(({ wallets: networks }) => networks.some(({ tokenSymbol }) => open.has(tokenSymbol)));
  });
  return (
    <AssetList
      of={sendable}
      placeholder={t('settings.addressbook.placeholder')}
      subtitleOf={({ currencyGroup, name }) => (currencyGroup === 'IDR' ? 'IDRT' : name)}
      renderEmpty={(currency) => (
        <EmptyState title={t('wallet.search.not_found.title', { currency })} text={t('wallet.search.not_found.desc')} />
      )}
      testID="btn-token"
      onSelect={(wallet) =>
        void (isLoggedIn
          ? navigationService.push('AddressBookCreateContactScreen', { type: K_CONTACT_TYPE_BLOCKCHAIN, wallet })
          : navigationService.push('RegisterScreen'))
      }
    />
  );
}
