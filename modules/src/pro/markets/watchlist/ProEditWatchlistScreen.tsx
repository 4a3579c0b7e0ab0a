/*
 * Shows the spot and the futures watchlist editor as two tabs of one page.
 */
import { TabPage } from 'modules/shared/screen/TabPage';
import { useTranslation } from 'packages/i18n';
import { SceneMap } from 'packages/tessel-ui';
import { ProWatchlistCategory } from './api';
import { EditProWatchlistScene } from './EditProWatchlistScene';

/**
 * Each key must have a scene of the same name in `renderScene`.
 */
const tabs = [
  { key: 'spot', title: 'pro.futures.markets.tab.spot' },
  { key: 'perps', title: 'pro.futures.markets.tab.futures' },
];
/**
 * Made once, outside the component: new scene functions on each render would mount the editors
 * afresh and lose their state.
 */
const renderScene = SceneMap({
  spot: () => <EditProWatchlistScene category={ProWatchlistCategory.SPOT} />,
  perps: () => <EditProWatchlistScene category={ProWatchlistCategory.PERPS} />,
});

export default function ProEditWatchlistScreen() {
  const { t } = useTranslation();
  return (
    <TabPage title={t('edit_watchlist.header')} routes={tabs} renderScene={renderScene} swipeEnabled={false} lazy />
  );
}
