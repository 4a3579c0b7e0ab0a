/*
 * Lets the customer change which wallets are favorites. The editing itself is left to
 * WalletListEditor from the market watchlist module; this screen gives it the saved list, the
 * function that saves a new one, and the wording for wallets.
 */
import { useNavigation } from '@react-navigation/native';
import { WalletListEditor } from 'modules/market/watchlist/public';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useNavigationHeader } from 'packages/tessel-ui';
import { useMutatePutFavoriteWallets, useQueryFavoriteWallets } from './queries';

export default function EditFavoriteWalletScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('edit_wallet.header') });
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <WalletListEditor
        saved={useQueryFavoriteWallets()}
        save={useMutatePutFavoriteWallets().mutate}
        title={t('edit_wallet.section_header.favorite_wallet')}
        description={t('edit_wallet.section_header_desc.favorite_wallet')}
        addableCurrenciesTitle={t('edit_wallet.section_header.other_wallet')}
        searchResultDescription={t('edit_wallet.section_header_desc.search')}
      />
    </ScreenContainer>
  );
}
