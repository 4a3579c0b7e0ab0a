/*
 * Joins a search field to the list of markets. The field shows the text as it is typed, while the
 * list gets it by way of `useSettled`; the focus of the field decides how the list treats an empty
 * keyword.
 */
import { AssetPairSearchTextInput } from 'modules/shared/form/AssetPairSearchTextInput';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useSettled } from 'packages/utils/useSettled';
import { useState } from 'react';
import { MarketSearchList } from './MarketSearchList';

export default function ProMarketSearchScreen() {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  // Begins as true to agree with `autoFocus`, so the first render already asks for a word.
  const [isSearchMode, setIsSearchMode] = useState(true);
  return (
    <ScreenContainer enableFocusAwareStatusBar safeAreaBottom={false}>
      <AssetPairSearchTextInput
        value={search}
        onChangeText={setSearch}
        placeholderText={t('general.placeholder.search_asset')}
        autoFocus
        alwaysShowCancelButton
        onFocusChange={setIsSearchMode}
        onPressCancel={useGoBackOrHome()}
        testID="search-input"
      />
      <MarketSearchList searchKeyword={useSettled(search)} isSearchMode={isSearchMode} />
    </ScreenContainer>
  );
}
