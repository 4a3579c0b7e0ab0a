import { useNavigation } from '@react-navigation/native';
import { renameIDRT } from 'modules/pro/core/public';
import { ProAssetPicker } from 'modules/pro/shared/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { SearchHistorySection } from 'modules/shared/searches/SearchHistorySection';
import { useSearchHistoryList } from 'modules/shared/searches/useSearchHistoryList';
import { customerKey } from 'packages/storage';
import { useNavigationHeader } from 'packages/tessel-ui';

const K_STORAGE_SEND_SEARCH_HISTORY_KEY = customerKey('K_STORAGE_SEND_SEARCH_HISTORY_KEY');

/** Chooses what is to leave the Pro wallet. */
export default function ProSendAssetSelectionScreen() {
  const { navigationService, t } = useCommonProps<'ProSendAssetSelectionScreen'>();
  const { searchHistorySymbols, addSearchHistory, clearHistory } = useSearchHistoryList({
    storageKey: K_STORAGE_SEND_SEARCH_HISTORY_KEY,
  });
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.depowd.send.header') });
  return (
    <ProAssetPicker
      rupiahName={t('pro.send.header.as_idrt')}
      isForSending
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
      onSelect={(symbol, isSearched) => {
        if (isSearched) addSearchHistory(symbol);
        void navigationService.navigate('ProSendAssetFormScreen', { symbol });
      }}
    />
  );
}
