/*
 * Lets the customer switch between the spot and the futures watchlist, go to the editor and pick a
 * sort order. It keeps no state: the parent passes in the active category and the order, and hears
 * of each press through the two callbacks. The edit button is wrapped in a guard that asks for a
 * sign-in but not for KYC.
 */
import { GuardedTouchable } from 'modules/identity/public';
import { K_MARKET_PAIR_USDT } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Pills, Text } from 'packages/tessel-ui';
import type { MarketSort } from '../list/marketList';
import { QuickFilterListHeader } from '../list/QuickFilterListHeader';
import { ProWatchlistCategory } from './api';

/**
 * The pills appear in this order. The titles are translation keys, which are turned into text on
 * rendering, since `t` comes from a hook.
 */
const categories = [
  { category: ProWatchlistCategory.SPOT, title: 'pro.futures.tab.spot' },
  { category: ProWatchlistCategory.PERPS, title: 'pro.futures.tab.futures' },
];

/**
 * The parent has to pass the new category or order back in after a press; otherwise the header
 * goes on showing the old one.
 */
type Props = {
  activeWatchlistCategory: ProWatchlistCategory;
  setActiveWatchlistCategory: (category: ProWatchlistCategory) => void;
  sortBy: MarketSort;
  onPressSort: (sortBy: MarketSort) => void;
  /**
   * Shown unless the parent passes false.
   */
  showEditWatchlistButton?: boolean;
};

/** Above the markets that the customer follows: pairs or futures, and in which order. */
export function ProWatchlistHeader({
  activeWatchlistCategory: active,
  setActiveWatchlistCategory,
  sortBy,
  onPressSort,
  showEditWatchlistButton = true,
}: Props) {
  const { t } = useTranslation();
  return (
    <>
      <Box flexDirection="row" alignItems="center" minHeight={44} gap="xs" px="m">
        {categories.map(({ category, title }) => (
          <Pills
            key={category}
            height={32}
            selected={category === active}
            onPress={() => setActiveWatchlistCategory(category)}
          >
            {t(title)}
          </Pills>
        ))}
        {showEditWatchlistButton && (
          <GuardedTouchable
            withSigninGuard
            withKYCGuard={false}
            style={{ marginLeft: 'auto' }}
            hitSlop={12}
            onPress={() => void navigationService.navigate('ProEditWatchlistScreen')}
          >
            <Text fontFamily="Inter-SemiBold" color="productPrimary">
              {t('home.button.edit_watchlist')}
            </Text>
          </GuardedTouchable>
        )}
      </Box>
      <QuickFilterListHeader
        sortBy={sortBy}
        onPressSort={onPressSort}
        currency={active === ProWatchlistCategory.PERPS ? K_MARKET_PAIR_USDT : undefined}
      />
    </>
  );
}
