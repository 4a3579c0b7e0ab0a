import { useNavigation } from '@react-navigation/native';
import { ProWatchlistCategory } from 'modules/pro/markets/list/public';
import { EditProWatchlistScene } from 'modules/pro/markets/watchlist/public';
import { canBeWatchlist } from 'modules/shared/savedList/watchlist';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { SceneMap, useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useState } from 'react';
import { useMutatePutFavoriteMarkets, useQueryFavoriteMarkets } from './queries';
import { WalletListEditor } from './WalletListEditor';

const tabs = [
  { key: 'SPOT', title: 'pro.futures.tab.spot' },
  { key: 'FUTURES', title: 'pro.futures.tab.futures' },
];

const renderScene = SceneMap({ SPOT: EditSpotWatchlistScene, FUTURES: EditPerpsWatchlistScene });

export default function EditMarketWatchlistScreen() {
  const { t } = useTranslation();
  const { params } = useCommonProps<'EditMarketWatchlistScreen'>().route;
  const [index, setIndex] = useState(params?.initialTab === 'FUTURES' ? 1 : 0);
  useNavigationHeader({ navigation: useNavigation(), title: t('edit_watchlist.header') });
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <TabViewContainer
        routes={tabs}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={renderScene}
        swipeEnabled={false}
        lazy
      />
    </ScreenContainer>
  );
}

function EditSpotWatchlistScene() {
  const { t } = useTranslation();
  return (
    <WalletListEditor
      saved={useQueryFavoriteMarkets()}
      save={useMutatePutFavoriteMarkets().mutate}
      canBe={canBeWatchlist}
      title={t('edit_watchlist.section_title.your_watchlist')}
      description={t('edit_watchlist.section_title_desc.your_watchlist')}
      addableCurrenciesTitle={t('edit_watchlist.section_title.all_asset')}
      searchResultDescription={t('edit_watchlist.label.search')}
    />
  );
}

function EditPerpsWatchlistScene() {
  return <EditProWatchlistScene category={ProWatchlistCategory.PERPS} />;
}
