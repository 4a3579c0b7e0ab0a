/*
 * Draws a sideways row of tiles: first a fixed one that opens the list of all categories, then up
 * to seven categories with the highest average change in 24 hours, each of which opens its own
 * page. The ranking is worked out here from the query's answer, whatever order that came in.
 */
import { PercentChange } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Text, TouchableOpacity } from 'packages/tessel-ui';
import { SidewaysRow } from 'packages/tessel-ui/cardRow/SidewaysRow';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_MARKET_CLICK_TOKEN_CATEGORY } from 'packages/tracking/events';
import { readDecimalText } from 'packages/utils/readAmount';
import type { MarketCategory } from '../categories/api';
import { useQueryMarketCategories } from '../categories/queries';

const SHOWN = 7;

/**
 * Reads the change, which comes as text, as a number to sort by. One that can't be read counts as
 * minus infinity and so ranks behind even a category that has lost 90%. Two of those subtract to
 * NaN, which sort takes as equal, so they keep their order.
 */
const changeOf = ({ average_24h_price_change }: MarketCategory) =>
  readDecimalText(average_24h_price_change)?.toNumber() ?? Number.NEGATIVE_INFINITY;

const tile = { minWidth: 84, minHeight: 56, px: 's', justifyContent: 'center', gap: 'xxs', borderRadius: 's' } as const;

/** The way to all categories, and to those that have risen most. */
export function MarketCategories() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { data: categories } = useQueryMarketCategories();
  // Without categories the whole row is left out, the tile that leads to all of them included.
  if (!categories?.length) return null;
  // Sorts a copy, because sort works in place and the array belongs to the query. Changes of 1.5,
  // -2 and 4 come out as 4, 1.5, -2; with fewer than seven categories, slice keeps them all.
  const best = [...categories].sort((one, other) => changeOf(other) - changeOf(one)).slice(0, SHOWN);

  return (
    <SidewaysRow contentContainerStyle={{ paddingHorizontal: 16, paddingTop: 16, gap: 8 }}>
      <TouchableOpacity
        {...tile}
        borderWidth={1}
        borderColor="canvasOutline"
        onPress={() => void navigationService.navigate('MarketAssetCategoryScreen')}
      >
        <Text variant="label12" fontFamily="Inter-SemiBold">
          {t('market.category.label')}
        </Text>
        <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
          {t('market.category_all.label')}
        </Text>
      </TouchableOpacity>
      {best.map(({ id, name, average_24h_price_change }) => (
        <TouchableOpacity
          key={id}
          {...tile}
          maxWidth={110}
          bg="canvasSecondary"
          onPress={() => {
            logEvent(K_TRACKING_DOVRA_PAGE_MARKET_CLICK_TOKEN_CATEGORY);
            void navigationService.navigate('MarketAssetCategoryDetailScreen', { categoryId: id });
          }}
        >
          <Text variant="label12" fontFamily="Inter-SemiBold" numberOfLines={1}>
            {name}
          </Text>
          <PercentChange change={average_24h_price_change} decimals={2} />
        </TouchableOpacity>
      ))}
    </SidewaysRow>
  );
}
