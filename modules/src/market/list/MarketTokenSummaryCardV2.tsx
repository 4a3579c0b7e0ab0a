/*
 * Draws one market as a row with logo, name, price and daily change, and opens its details when
 * pressed. Lists are polled, so the row is memoised with its own comparison, which looks only at
 * the fields that are drawn. Inside, the trading and upcoming flags decide what stands beside the
 * symbol and in the two places on the right.
 */
import { PercentChange, WalletOverviewAssetLogo } from 'modules/coins/public';
import { priceText } from 'modules/prices/public';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Cell, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_CLICK_MARKET_SUMMARY_CARD } from 'packages/tracking/events';
import { readDecimalText } from 'packages/utils/readAmount';
import { memo } from 'react';
import { AdaptiveLatestPriceText } from './AdaptiveLatestPriceText';
import type { MarketListItem } from './api';
import { useListingText } from './useListingText';

/**
 * A length of time in milliseconds: 7 days of 86400000 each.
 */
const ONE_WEEK_AGO = 604_800_000;

type Props = {
  data: MarketListItem;
  /** Lets the price take the colour of its last move. */
  isColorChangeEnabled?: boolean;
  onPress?: () => void;
};

/** Polls also bring figures that no row shows, such as the change in a year. */
const shown = [
  'currency_group',
  'currency_symbol',
  'name',
  'logo',
  'color',
  'latest_price',
  'day',
  'is_trading_enabled',
  'is_upcoming',
  'listing_date',
  'earn',
] as const satisfies (keyof MarketListItem)[];

/**
 * A field that the row starts to use must also be added to shown, or the row keeps its old value;
 * the type only checks that the names exist. Values are compared by identity, so a new earn object
 * redraws the row even with the same rate, and so does an onPress that the caller makes anew at
 * each render.
 */
const looksSame = (before: Props, now: Props) =>
  before.onPress === now.onPress &&
  before.isColorChangeEnabled === now.isColorChangeEnabled &&
  shown.every((field) => before.data[field] === now.data[field]);

/** A market as a row of a list. Drawn again only when a figure changes that it shows. */
export const MarketTokenSummaryCardV2 = memo(function MarketTokenSummaryCardV2({
  data,
  isColorChangeEnabled = true,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { currency_group, currency_symbol, name, latest_price, listing_date, is_trading_enabled, is_upcoming } = data;
  const opening = useListingText(listing_date);
  const interest = readDecimalText(data.earn?.interest_percentage);
  // A listing date still to come counts as new as well. One that can't be parsed gives NaN, which
  // compares as false, so there is no badge.
  const isNew = listing_date !== undefined && Date.parse(listing_date) > Date.now() - ONE_WEEK_AGO;
  // Both are components of a module, so the choice is stable between renders. Switching it mounts
  // the other one, and the colour of the last move is forgotten.
  const Price = isColorChangeEnabled ? AdaptiveLatestPriceText : PlainPrice;

  // An unknown rate gives undefined here, not false, and is left out just as zero is.
  const rate = interest?.isZero() === false ? ` • ${t('market.earn.label', { amount: interest.toFormat() })}` : '';
  // Trading wins over the other flag: a market open to trade shows its rate, an upcoming one
  // nothing, and one that is neither shows Maintenance.
  const note = is_trading_enabled ? rate : is_upcoming ? '' : ' • Maintenance';
  return (
    <Cell
      icon={<WalletOverviewAssetLogo assetProperties={data} symbol={currency_group} width={32} height={32} />}
      title={
        <>
          <ShrinkingText fontFamily="Inter-SemiBold" flexShrink={1} mr="xxxs" testID={`lbl-${name}`}>
            {name}
          </ShrinkingText>
          {isNew && (
            <Box bg="subduedDanger" borderRadius="xxs" px="xs" py={2}>
              <Text variant="label12" fontFamily="Inter-SemiBold" color="inkDanger">
                {t('home_screen.badge.new')}
              </Text>
            </Box>
          )}
        </>
      }
      description={currency_symbol + note}
      value={is_upcoming ? null : <Price currencyGroup={currency_symbol} latestPrice={latest_price} />}
      supportingValue={is_upcoming ? opening : <SummaryDiffPriceTokenV2 data={data} />}
      onPress={() => {
        // The caller's onPress runs before the navigation and adds to it; its result is not looked
        // at, so it can't hold the navigation back by returning something.
        logEvent(K_TRACKING_DOVRA_CLICK_MARKET_SUMMARY_CARD, { currencyGroup: currency_group });
        onPress?.();
        void navigationService.navigate('MarketDetailScreen', { currencyGroup: currency_group });
      }}
      testIDProps={{ description: `lbl-${currency_symbol}` }}
    />
  );
}, looksSame);

const SummaryDiffPriceTokenV2 = ({ data: { day, currency_symbol } }: Pick<Props, 'data'>) => (
  <PercentChange change={day} textAlign="right" testID={`lbl-percent-change-${currency_symbol}`} />
);

const PlainPrice = ({ currencyGroup, latestPrice }: { currencyGroup: string; latestPrice: number | undefined }) => (
  <ShrinkingText fontFamily="Inter-SemiBold" color="inkSecondary" testID={`lbl-price-${currencyGroup}`}>
    {priceText(latestPrice)}
  </ShrinkingText>
);
