/*
 * Builds the picture of a coin's chart that a customer can share: name, price, period, change,
 * chart and invitation. MarketDetailShareBottomSheet gets its data ready-made from the chart page
 * and queries no prices itself. periodOf turns the interval and the two dates into the text that
 * stands both in the picture and in its file name.
 */
import { CandleChart, ChartLineV3 } from 'modules/coins/charts/public';
import { DiffPriceText, type SupportedCurrency, WalletLogoV2 } from 'modules/coins/public';
import { ReferralImageSection } from 'modules/referral/share/public';
import type { CandlePoint } from 'modules/shared/charts/ChartPoint';
import { getFormattedDateRange } from 'modules/shared/charts/getFormattedDateRange';
import {
  type ChartInterval,
  K_PRICE_CHART_INTERVAL_DAY,
  K_PRICE_CHART_INTERVAL_MONTH,
  K_PRICE_CHART_INTERVAL_WEEK,
  K_PRICE_CHART_INTERVAL_YEAR,
} from 'modules/shared/charts/intervals';
import { useChartHeight } from 'modules/shared/charts/useChartHeight';
import { ShareCaptureSheet } from 'modules/shared/share/ShareCaptureSheet';
import { SharedPicture } from 'modules/shared/share/SharedPicture';
import { useAuth } from 'packages/auth/useAuth';
import { useTranslation } from 'packages/i18n';
import { DovraLogo } from 'packages/icons';
import { Box, Text } from 'packages/tessel-ui';
import { getFormattedDate } from 'packages/utils/getFormattedDate';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useRef } from 'react';
import type { View } from 'react-native';
import { priceText } from './chartPoints';

type MarketShare = {
  currencyGroup: string;
  wallet: SupportedCurrency;
  interval: ChartInterval;
  /**
   * Must fit the prices below, which are already joined for candles or left single for a line;
   * this flag only picks the component that draws them.
   */
  isShowCandleStick: boolean;
  /** Undefined while it is not known. */
  latestPrice: number | undefined;
  /** As the chart shows them. */
  prices: readonly CandlePoint[];
  /**
   * The times of the earliest and latest price in the history, which may lie inside the first and
   * last candle.
   */
  startDate: Date;
  endDate: Date;
};

/**
 * Only what the text depends on, so periodOf can be tested without a wallet or prices.
 */
type Period = Pick<MarketShare, 'interval' | 'startDate' | 'endDate'>;

/** What a picture says of the time that its chart shows; nothing for one that shows all of it. */
export function periodOf({ interval, startDate, endDate }: Period, language: 'en' | 'id'): string | undefined {
  const range = { startDate, endDate, language };
  switch (interval) {
    case K_PRICE_CHART_INTERVAL_DAY: {
      // Month and year are written once, from the end date. From 14 to 15 January 2024 gives "14 -
      // 15 Jan 2024".
      const { date, month, year } = getFormattedDate(endDate, language);
      // Compares calendar days in the time of the device, so 09:00 and 15:00 of one day give a
      // single date, "15 Jan 2024".
      const isOneDay = startDate.toDateString() === endDate.toDateString();
      return `${isOneDay ? '' : `${startDate.getDate()} - `}${date} ${month} ${year}`;
    }
    case K_PRICE_CHART_INTERVAL_WEEK:
    case K_PRICE_CHART_INTERVAL_MONTH:
      // Names both months, and the first year too where the years differ: "8 Jan - 15 Jan 2024",
      // but "28 Des 2023 - 4 Jan 2024" in Indonesian.
      return getFormattedDateRange(range);
    case K_PRICE_CHART_INTERVAL_YEAR:
      // Over a year the days are left out: "Jan 2023 - Jan 2024".
      return getFormattedDateRange({ ...range, isShowDate: false });
    default:
      // An interval without a case of its own has no dates; the sheet then falls back on a
      // translated label.
      return undefined;
  }
}

/** A coin's chart as a picture, with the customer's invitation. */
export function MarketDetailShareBottomSheet({
  currencyGroup,
  wallet: { name, color, logo },
  interval,
  isShowCandleStick,
  latestPrice,
  prices,
  startDate,
  endDate,
}: MarketShare) {
  const { t, i18n } = useTranslation();
  const { isLoggedIn } = useAuth();
  // One ref for both: SharedPicture and the ShareCaptureSheet around it must point at the same
  // view, or the sheet would not have the picture that is shown.
  const picture = useRef<View>(null);
  // The charts in the picture are given a width, unlike those on the page, which get only a
  // height.
  const width = useColumnWidth() - 32;
  // A signed-in customer's invitation needs room.
  const height = useChartHeight(isLoggedIn ? 400 : 350);
  const language = i18n.language;
  // Also part of the file name below, which therefore changes with the language.
  const period = periodOf({ interval, startDate, endDate }, language) ?? t('sharing.label.alltime');

  return (
    <ShareCaptureSheet
      title={t('general.label.share_image')}
      filename={`dovra_market_${currencyGroup}_${period}`}
      viewRef={picture}
    >
      <SharedPicture viewRef={picture}>
        <Box p="m" pb="s" gap="xxs">
          <Box flexDirection="row" justifyContent="space-between" alignItems="center">
            <Box flexDirection="row" alignItems="center" gap="xxs" flexShrink={1}>
              <WalletLogoV2 data={{ color, currency_group: currencyGroup, logo }} width={14} height={14} />
              <Text variant="label12">{t('asset_allocation.price', { token_name: name })}</Text>
            </Box>
            <DovraLogo width={50} height={10} />
          </Box>
          {latestPrice ? <Text variant="label20">{priceText(latestPrice)}</Text> : null}
          <Box flexDirection="row" alignItems="center" gap="xs">
            <Text variant="label12" color="inkTertiary">
              {period}
            </Text>
            <DiffPriceText variant="label12" arrowSize={16} currentPrice={latestPrice} diffPrice={prices[0]?.open} />
          </Box>
        </Box>
        {isShowCandleStick ? (
          <CandleChart data={prices} height={height} width={width} />
        ) : (
          <ChartLineV3 data={prices} color={color} height={height} width={width} />
        )}
        <ReferralImageSection containerProps={{ mt: 'xs' }} />
      </SharedPicture>
    </ShareCaptureSheet>
  );
}
