import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useNavigationHeader } from 'packages/tessel-ui';
import { useCanEmptyNoWatchlist, useMutatePutFavoriteMarkets, useQueryFavoriteMarkets } from './queries';
import { WalletListEditor } from './WalletListEditor';

export default function EditMarketWatchlistScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('edit_watchlist.header') });
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <WalletListEditor
        saved={useQueryFavoriteMarkets()}
        save={useMutatePutFavoriteMarkets().mutate}
        canBe={useCanEmptyNoWatchlist()}
        title={t('edit_watchlist.section_title.your_watchlist')}
        description={t('edit_watchlist.section_title_desc.your_watchlist')}
        addableCurrenciesTitle={t('edit_watchlist.section_title.all_asset')}
        searchResultDescription={t('edit_watchlist.label.search')}
      />
    </ScreenContainer>
  );
}
