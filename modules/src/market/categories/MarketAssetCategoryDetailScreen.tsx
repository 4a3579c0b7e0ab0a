/*
 * Shows one market category: a head with name, description and daily summary, and below it a
 * sortable list of its coins. The category query supplies both parts, while the token settings
 * only add whether each market is visible and tradable. The screen holds the sorting; the pills in
 * the head change it, and the memoised list is then sorted anew and mapped to the shape that the
 * shared market card takes. The head is left out when the query has no answer to show.
 */
import { useNavigation } from '@react-navigation/native';
import { PercentChange, type TokenSettings, useQueryWalletTokenSettings } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { ChevronDown, ChevronUp } from 'packages/icons';
import { hasNoAnswer } from 'packages/network';
import { Box, Text, TouchableOpacity, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { useMemo, useState } from 'react';
import type { MarketListItem } from '../list/api';
import { MarketTokenSummaryCardV2 } from '../list/MarketTokenSummaryCardV2';
import { SplitBar } from '../SplitBar';
import type { MarketCategoryAsset, MarketCategoryDetail } from './api';
import { useQueryMarketCategoryDetail } from './queries';
import { K_MARKET_SORT_OPTIONS, nextSorting, type Sorting, sorted } from './sorting';

/** The coins of one theme, and how they do as a whole. */
export default function MarketAssetCategoryDetailScreen() {
  const { categoryId } = useCommonProps<'MarketAssetCategoryDetailScreen'>().route.params;
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation() });
  const category = useQueryMarketCategoryDetail(categoryId);
  // Only the data is used, so slow or failed settings do not hold up the list.
  const { data: settings } = useQueryWalletTokenSettings();
  // Undefined until a pill is pressed, so at first none is marked as selected.
  const [sorting, setSorting] = useState<Sorting>();
  const assets = category.data?.crypto_assets;
  const markets = useMemo(
    () => assets && sorted(assets, sorting).map((asset) => marketOf(asset, settings)),
    [assets, sorting, settings],
  );
  // The query's state is kept but its data replaced by the mapped rows, so loading, empty and
  // failed are judged on what the list really shows. The result is spread last on the list, so its
  // props win over those set before.
  const list = useListOf(
    { ...category, data: markets },
    {
      loading: <Shapes />,
      empty: <EmptyState title={t('market.category.empty')} />,
      failed: (retry) => <ErrorCard ctaAction={retry} style={{ margin: 16 }} />,
    },
  );
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <StyledFlatList
        data={markets}
        keyExtractor={({ currency_group }) => currency_group}
        renderItem={({ item }) => <MarketTokenSummaryCardV2 data={item} isColorChangeEnabled={false} />}
        ListHeaderComponent={
          hasNoAnswer(category) ? undefined : <Head category={category.data} {...{ sorting, setSorting }} />
        }
        {...list}
      />
    </ScreenContainer>
  );
}

/**
 * Turns a coin of the category into an item for the shared market card. The symbol serves as group
 * and as currency symbol, whereas the settings are looked up by crypto_asset.
 */
function marketOf(asset: MarketCategoryAsset, settings: TokenSettings[] | undefined): MarketListItem {
  const { symbol, crypto_asset, latest_price, price_24h_percentage } = asset;
  // Once the settings are loaded, a coin without an entry counts as neither visible nor tradable,
  // since isOpen is then false. Before that both flags are true. An entry's own flags come first
  // in either case.
  const own = settings?.find(({ token }) => token === crypto_asset);
  // As long as nobody knows, no market is said to be closed.
  const isOpen = !settings;
  // The spread comes first so that the converted fields replace the raw ones. A missing price
  // stays undefined, because Number(undefined) would give NaN. The card's longer periods are
  // filled with 0, as only the daily change is taken from the asset.
  return {
    ...asset,
    currency_group: symbol,
    currency_symbol: symbol,
    latest_price: latest_price === undefined ? undefined : Number(latest_price),
    day: Number(price_24h_percentage),
    week: 0,
    month: 0,
    year: 0,
    is_market_visible: own?.isMarketVisible ?? isOpen,
    is_trading_enabled: own?.isTradingEnabled ?? isOpen,
  };
}

type HeadProps = {
  /** Undefined while it is on its way. */
  category: MarketCategoryDetail | undefined;
  sorting: Sorting;
  setSorting: (next: Sorting) => void;
};

/**
 * The pills are hidden only for a category known to be empty. While it loads, the optional chain
 * gives undefined, which is not 0, so they are already there and the head does not jump when the
 * coins arrive.
 */
function Head({ category, sorting, setSorting }: HeadProps) {
  return (
    <Box px="m" gap="m">
      {category ? (
        <Box gap="xs">
          <Text variant="h1" accessibilityRole="header">
            {category.name}
          </Text>
          {category.description ? <Text color="inkSecondary">{category.description}</Text> : null}
        </Box>
      ) : (
        <Placeholder>
          <PlaceholderLine width={60} height={34} />
          <PlaceholderLine width={90} height={20} noMargin />
        </Placeholder>
      )}
      {category && <Summary {...category} />}
      {category?.crypto_assets.length !== 0 && (
        <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" columnGap="m">
          {K_MARKET_SORT_OPTIONS.map(({ value, title }) => (
            <SortPill
              key={value}
              title={title}
              isAscending={sorting?.by === value ? sorting.isAscending : undefined}
              onPress={() => setSorting(nextSorting(sorting, value))}
            />
          ))}
        </Box>
      )}
    </Box>
  );
}

/**
 * The defaults stand in for figures that the answer leaves out. With 3 gainers and 1 loser the bar
 * is split 0.75 to 0.25.
 */
function Summary({
  total_gainers = 0,
  total_lossers = 0,
  average_price_changes_24h_percentage = '0',
}: MarketCategoryDetail) {
  const { t } = useTranslation();
  // With no coin risen or fallen there is nothing to divide, so the average is left out along with
  // the bar.
  if (total_gainers + total_lossers === 0) return null;
  return (
    <Box gap="xs">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text variant="label12" color="inkSecondary">
          {t('market.average_price_change_24h.label')}
        </Text>
        <PercentChange change={average_price_changes_24h_percentage} decimals={2} variant="label14" />
      </Box>
      <SplitBar left={total_gainers} right={total_lossers} leftColor="alertSuccess" />
      <Box flexDirection="row" justifyContent="space-between">
        <Text variant="label12" color="alertSuccess">
          {`${t('market.category.gainers.label')} ${total_gainers}`}
        </Text>
        <Text variant="label12" color="alertDanger">
          {`${t('market.category.losers.label')} ${total_lossers}`}
        </Text>
      </Box>
    </Box>
  );
}

type SortPillProps = {
  /**
   * A translation key, resolved when the pill is drawn.
   */
  title: string;
  /** Undefined while the list is sorted by something else. */
  isAscending: boolean | undefined;
  onPress: () => void;
};

/**
 * One optional boolean carries three states: undefined for not selected, true for ascending, false
 * for descending. Comparisons must therefore be strict, as a plain truth test would take
 * descending for not selected.
 */
function SortPill({ title, isAscending, onPress }: SortPillProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const isSelected = isAscending !== undefined;
  const color = isSelected ? 'productPrimary' : 'inkTertiary';
  // The arrow that does not apply is dimmed: ascending leaves the upper one at 1 and sets the
  // lower one to 0.4. On a pill that is not selected neither is dimmed, and both take the muted
  // colour.
  const chevron = (isDimmed: boolean) => ({
    width: 10,
    height: 10,
    color: colors[color],
    opacity: isDimmed ? 0.4 : 1,
    'aria-hidden': true,
  });
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxxs"
      minHeight={44}
      accessibilityState={{ selected: isSelected }}
      onPress={onPress}
    >
      <Text variant="label12" fontFamily="Inter-SemiBold" color={color}>
        {t(title)}
      </Text>
      <Box>
        <ChevronUp {...chevron(isAscending === false)} />
        <ChevronDown {...chevron(isAscending === true)} />
      </Box>
    </TouchableOpacity>
  );
}

const Shapes = () => (
  <Placeholder style={{ paddingHorizontal: 16 }}>
    {Array.from({ length: 4 }, (_, row) => (
      <PlaceholderLine key={row} height={40} style={{ marginBottom: 24 }} />
    ))}
  </Placeholder>
);
