/*
 * Shows a spot and a futures tab, each with a scene that edits its own watchlist. The spot scene
 * ties the favourites query and its mutation to the general wallet editor, while the futures scene
 * leaves everything to the pro module's editor. The two share no state.
 */
import { ProWatchlistCategory } from 'modules/pro/markets/list/public';
import { EditProWatchlistScene } from 'modules/pro/markets/watchlist/public';
import { canBeWatchlist } from 'modules/shared/savedList/watchlist';
import { TabPage } from 'modules/shared/screen/TabPage';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useTranslation } from 'packages/i18n';
import { SceneMap } from 'packages/tessel-ui';
import { useMutatePutFavoriteMarkets, useQueryFavoriteMarkets } from './queries';
import { WalletListEditor } from './WalletListEditor';

const tabs = [
  { key: 'SPOT', title: 'pro.futures.tab.spot' },
  { key: 'FUTURES', title: 'pro.futures.tab.futures' },
];

/**
 * The keys must match those in `tabs`, as a scene is found by the key of its route. The scenes can
 * be named here before they are defined because function declarations are hoisted.
 */
const renderScene = SceneMap({ SPOT: EditSpotWatchlistScene, FUTURES: EditPerpsWatchlistScene });

export default function EditMarketWatchlistScreen() {
  const { t } = useTranslation();
  const { params } = useCommonProps<'EditMarketWatchlistScreen'>().route;
  return (
    <TabPage
      title={t('edit_watchlist.header')}
      routes={tabs}
      first={params?.initialTab === 'FUTURES' ? 'FUTURES' : undefined}
      renderScene={renderScene}
      swipeEnabled={false}
      lazy
    />
  );
}

/**
 * Reads and saves through the same hooks as the star on a coin's page, so both work on one list.
 * canBeWatchlist is handed in as the rule for which lists are acceptable.
 */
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
