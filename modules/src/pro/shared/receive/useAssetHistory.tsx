/*
 * Provides the two parts a picker needs for its search history: a section that lists the
 * remembered codes, and a handler that adds to them. Both work on the one list kept under
 * `storageKey`.
 */
import { renameIDRT } from 'modules/pro/core/public';
import { SearchHistorySection } from 'modules/shared/searches/SearchHistorySection';
import { useSearchHistoryList } from 'modules/shared/searches/useSearchHistoryList';
import { useTranslation } from 'packages/i18n';
import type { ListedAsset } from './proWallet';

/** For a `ProAssetPicker`: remembers what was found by a search, and offers it again. */
export function useAssetHistory(storageKey: string, onSelect: (code: string) => void) {
  const { t } = useTranslation();
  const { searchHistorySymbols, addSearchHistory, clearHistory } = useSearchHistoryList({ storageKey });
  return {
    // A remembered code is open only if the current list has exactly that code as available; one
    // in maintenance or no longer listed isn't.
    renderHistory: (assets: ListedAsset[], choose: (code: string) => void) => (
      <SearchHistorySection
        title={t('pro.receive.search_history.label')}
        searchHistory={searchHistorySymbols}
        labelOf={renameIDRT}
        isOpen={(code) => assets.some(({ asset, status }) => asset === code && status === 'AVAILABLE')}
        onPress={choose}
        onPressClearHistory={clearHistory}
      />
    ),
    // A code picked without a search isn't remembered, but the choice is passed on either way.
    onSelect: (code: string, isSearched: boolean) => {
      if (isSearched) addSearchHistory(code);
      onSelect(code);
    },
  };
}
