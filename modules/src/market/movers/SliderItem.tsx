/*
 * Draws one market as a card that opens its detail screen when pressed. An announced coin shows
 * when its trading opens; others show the latest price and the day's change. The card is memoised
 * on the market object, so a refreshed list redraws just the cards whose object was replaced,
 * provided that the list keeps unchanged markets as the same objects.
 */
import { PercentChange, WalletOverviewAssetLogo } from 'modules/coins/public';
import { priceText } from 'modules/prices/public';
import { AnimatedTouchableCard } from 'packages/components/loaders';
import { navigationService } from 'packages/navigation';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_HOME_CLICK_TOP_MOVERS } from 'packages/tracking/events';
import { memo } from 'react';
import type { MarketListItem } from '../list/api';
import { useListingText } from '../list/useListingText';

/** A market as a card in its coin's colour. */
export const SliderItem = memo(function SliderItem({ marketData }: { marketData: MarketListItem }) {
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  // The colour may be missing: the card's background then takes the theme's tertiary ink, at the
  // same opacity of 0.1.
  const {
    currency_group: currencyGroup,
    currency_symbol,
    color,
    latest_price,
    day,
    is_upcoming,
    listing_date,
  } = marketData;
  // Worked out for listed coins too, since a hook can't be called under a condition. Without a
  // valid date it gives the general text for upcoming coins.
  const opening = useListingText(listing_date);
  return (
    <AnimatedTouchableCard
      p="s"
      gap="xs"
      containerProps={{ style: { borderWidth: 0, backgroundColor: withAlpha(color ?? colors.inkTertiary, 0.1) } }}
      onPress={() => {
        void navigationService.navigate('MarketDetailScreen', { currencyGroup });
        // Reported under the top movers' name wherever the card stands, also in the row of other
        // coins.
        logEvent(K_TRACKING_DOVRA_PAGE_HOME_CLICK_TOP_MOVERS, { currencyGroup });
      }}
    >
      <Box flexDirection="row" alignItems="center" gap="xs">
        <WalletOverviewAssetLogo assetProperties={marketData} symbol={currencyGroup} />
        <Text fontFamily="Inter-SemiBold" numberOfLines={1} flexShrink={1}>
          {currency_symbol}
        </Text>
      </Box>
      {is_upcoming ? (
        <Text variant="label12">{opening}</Text>
      ) : (
        <>
          <Text variant="label12" numberOfLines={1} adjustsFontSizeToFit>
            {priceText(latest_price)}
          </Text>
          <PercentChange change={day} variant="h3" arrowSize={17} />
        </>
      )}
    </AnimatedTouchableCard>
  );
});
