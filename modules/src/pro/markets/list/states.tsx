/*
 * Draws what stands in the place of a market list that has no rows to show: grey rows while
 * markets load, a note when a filter leaves none, and the two messages of a search. None of them
 * fetches or keeps anything; the caller decides which one fits and passes the row count or the
 * keyword. The grey rows take their height from the real market card, so the two must go on
 * sharing that constant if the list is to stay in place when data arrives.
 */
import { Placeholder, PlaceholderLine, PlaceholderMedia } from 'packages/components/loaders/Placeholder';
import { useTranslation } from 'packages/i18n';
import { Search } from 'packages/icons/Search';
import { Token } from 'packages/icons/Token';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { K_MARKET_CARD_HEIGHT } from './AssetCard';

/**
 * Handed to `Placeholder` as a component and not as an element, as is `Badge`, so neither can take
 * props from the row.
 */
const Logo = () => <PlaceholderMedia size={32} isRound style={{ marginRight: 10 }} />;
const Badge = () => <PlaceholderMedia size={28} style={{ width: 72 }} />;

/** In the place of markets that are on their way. */
export const SkeletonLoadingMarket = ({ length = 7 }: { length?: number }) => (
  <Box px="m">
    {Array.from({ length }, (_, row) => (
      <Placeholder
        key={row}
        Left={Logo}
        Right={Badge}
        style={{ height: K_MARKET_CARD_HEIGHT, alignItems: 'center', columnGap: 8 }}
      >
        <PlaceholderLine width={40} style={{ marginBottom: 8 }} />
        <PlaceholderLine width={25} height={10} noMargin />
      </Placeholder>
    ))}
  </Box>
);

/** In the place of markets when a pill or a watchlist leaves none. */
export function MarketFilterCategoryEmptyState() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box alignItems="center" alignSelf="center" maxWidth={237} gap="xs" my={60}>
      <Token color={colors.inkSecondary} aria-hidden />
      <Text color="inkSecondary" textAlign="center">
        {t('pro.futures.trending_markets.categories.empty')}
      </Text>
    </Box>
  );
}

/** In the place of markets that a search didn't find, or before anything is searched for. */
export function EmptyMarketSearch({ isSearchMode = false, keyword }: { isSearchMode?: boolean; keyword: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The prompt needs both conditions. With `isSearchMode` and the keyword "" it asks for a search;
  // with "abc", or without `isSearchMode`, the message that nothing was found appears, even for an
  // empty keyword.
  return isSearchMode && !keyword ? (
    <Box alignItems="center" gap="xs" mx="xxl" my={60}>
      <Search width={34} height={34} color={colors.inkTertiary} aria-hidden />
      <Text color="inkSecondary" textAlign="center" {...createTestProps('market-search-empty-desc')}>
        {t('pro.market.search.loading.desc')}
      </Text>
    </Box>
  ) : (
    <Box alignItems="center" gap="xxxs" mx="xxl" my={60}>
      <Text
        fontFamily="Inter-SemiBold"
        textAlign="center"
        {...createTestProps(`market-search-invalid-title-${keyword}`)}
      >
        {t('pro.market.search.not_found.title', { keyword })}
      </Text>
      <Text color="inkSecondary" textAlign="center" {...createTestProps('market-search-invalid-desc')}>
        {t('pro.market.search.not_found.desc')}
      </Text>
    </Box>
  );
}
