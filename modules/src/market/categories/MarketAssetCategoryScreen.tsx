/*
 * Lists the market's categories with a search field above them. The search runs on the device over
 * the one list that was fetched, so typing sends no request. Each render filters by name, sorts by
 * the average daily change and hands the rows to useListOf, which also gets what to show while
 * loading, after a failure and when nothing matches. Pressing a row logs the click and opens the
 * detail screen with the category's id.
 */
import { useNavigation } from '@react-navigation/native';
import { PercentChange, WalletLogoV2 } from 'modules/coins/public';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { ScreenContainer } from 'packages/components';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, SearchBar, Text, TouchableHighlight, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_MARKET_CLICK_TOKEN_CATEGORY } from 'packages/tracking/events';
import { useDeferredValue, useState } from 'react';
import type { MarketCategory } from './api';
import { useQueryMarketCategories } from './queries';

/**
 * Shared by the rows and their placeholders, so that the list keeps its rhythm when the data
 * arrives.
 */
const ROW = 60;

/** All themes of the market, those that rise most first. */
export default function MarketAssetCategoryScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('market.asset_category.title') });
  // The field shows this value at once; the filter works with the deferred, trimmed and
  // lower-cased one, so the rows may lag briefly behind the typing.
  const [search, setSearch] = useState('');
  // Typing goes before drawing the rows.
  const searched = useDeferredValue(search).trim().toLowerCase();
  const categories = useQueryMarketCategories();
  // sort() changes its array in place, which is harmless here because filter() has just made a new
  // one; sorting the query's data directly would reorder the cache. Changes of 1.5, -2 and 4 come
  // out as 4, 1.5, -2.
  const found = categories.data
    ?.filter(({ name }) => name.toLowerCase().includes(searched))
    .sort((one, other) => Number(other.average_24h_price_change) - Number(one.average_24h_price_change));
  // "Empty" refers to the filtered list, so a search without matches counts as empty even though
  // categories were loaded.
  const list = useListOf(
    { ...categories, data: found },
    {
      loading: <Shapes />,
      empty: <EmptySearchComponent searchValue={searched} />,
      failed: (retry) => <ErrorCard ctaAction={retry} style={{ margin: 16 }} />,
    },
  );
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <Box px="m" py="s">
        <SearchBar value={search} onChangeText={setSearch} placeholder={t('market.asset_category.prompt')} />
      </Box>
      <StyledFlatList
        data={found}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CategoryRow category={item} />}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        {...list}
      />
    </ScreenContainer>
  );
}

/**
 * Up to three logos overlap at the left: they start at 0, 18 and 36, and the last, 20 wide, ends
 * at 56, the width of the box. A change to the logo size or the step must change that width too.
 */
function CategoryRow({ category }: { category: MarketCategory }) {
  const { logEvent } = useTracking();
  const { id, name, average_24h_price_change, preview_crypto_assets } = category;
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={ROW}
      px="m"
      py="xs"
      borderBottomWidth={1}
      borderColor="outline"
      borderRadius="none"
      onPress={() => {
        logEvent(K_TRACKING_DOVRA_PAGE_MARKET_CLICK_TOKEN_CATEGORY);
        void navigationService.navigate('MarketAssetCategoryDetailScreen', { categoryId: id });
      }}
    >
      <Box width={56} height={20}>
        {preview_crypto_assets.slice(0, 3).map(({ color, logo }, index) => (
          <Box key={logo} position="absolute" left={18 * index}>
            <WalletLogoV2 data={{ color, logo, currency_group: '' }} width={20} height={20} />
          </Box>
        ))}
      </Box>
      <Text fontFamily="Inter-SemiBold" numberOfLines={1} flex={1} testID={`market-category-${id}`}>
        {name}
      </Text>
      <PercentChange change={average_24h_price_change} decimals={2} variant="label14" />
    </TouchableHighlight>
  );
}

/**
 * Each line is 20 high with a margin of (60 - 20) / 2 = 20 above and below, which adds up to the
 * height of a row.
 */
const Shapes = () => (
  <Placeholder style={{ paddingHorizontal: 16 }}>
    {Array.from({ length: 6 }, (_, row) => (
      <PlaceholderLine key={row} height={20} style={{ marginVertical: (ROW - 20) / 2 }} noMargin />
    ))}
  </Placeholder>
);
