import { useNavigation } from '@react-navigation/native';
import { renameIDRT } from 'modules/pro/core/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { SearchHistorySection } from 'modules/shared/searches/SearchHistorySection';
import { useSearchHistoryList } from 'modules/shared/searches/useSearchHistoryList';
import { FeatureFlagStatus, getFeatureStatus, ProProductFeatureControl } from 'packages/navigation/featureControl';
import { useNavigationHeader } from 'packages/tessel-ui';
import { useCallback, useEffect } from 'react';
import { chooseNetwork } from './ChooseNetworkBottomSheet';
import { ProAssetPicker } from './ProAssetPicker';

const K_STORAGE_RECEIVE_SEARCH_HISTORY_KEY = 'K_STORAGE_RECEIVE_SEARCH_HISTORY_KEY';

/** Chooses what is to come into the Pro wallet, and on which way. */
export default function ProReceiveAssetSelectionScreen() {
  const { navigationService, route, t } = useCommonProps<'ProReceiveAssetSelectionScreen'>();
  const { searchHistorySymbols, addSearchHistory, clearHistory } = useSearchHistoryList({
    storageKey: K_STORAGE_RECEIVE_SEARCH_HISTORY_KEY,
  });
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.depowd.deposit.header') });

  const receive = useCallback(
    (symbol: string) => {
      const open = (way: { network: string } | { isDovraUsername: true }) =>
        void navigationService.navigate('ProReceiveDetailScreen', { symbol, ...way });
      const status = getFeatureStatus(ProProductFeatureControl.OFFCHAIN_RECEIVE, { token: symbol });
      chooseNetwork({
        symbol,
        transactionType: 'receive',
        onNetwork: (network) => open({ network }),
        onUsername: status === FeatureFlagStatus.LIVE ? () => open({ isDovraUsername: true }) : undefined,
      });
    },
    [navigationService],
  );
  const known = route.params?.symbol;
  useEffect(() => {
    if (known) receive(known);
  }, [known, receive]);

  return (
    <ProAssetPicker
      rupiahName={t('pro.receive.label.as_idrt')}
      renderHistory={(assets, choose) => (
        <SearchHistorySection
          title={t('pro.receive.search_history.label')}
          searchHistory={searchHistorySymbols}
          labelOf={renameIDRT}
          isOpen={(code) => assets.some(({ asset, status }) => asset === code && status === 'AVAILABLE')}
          onPress={choose}
          onPressClearHistory={clearHistory}
        />
      )}
      onSelect={(code, isSearched) => {
        if (isSearched) addSearchHistory(code);
        receive(code);
      }}
    />
  );
}
