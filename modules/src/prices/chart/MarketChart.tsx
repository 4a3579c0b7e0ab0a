/*
 * Shows a coin's price history as a line or as candles, with a headline, period buttons and a
 * switch between the two forms. Chart holds the period and the form, queries the history and the
 * latest price, and turns the history into points. ReadPrices holds the selected index, so moving
 * a finger renders the headline and the chart box but not the controls below. Failure takes the
 * chart's place when the history has no answer. Sharing opens a sheet with the values of that
 * moment.
 */
import { CANDLE_ROOM, CandleChart, ChartLineV3 } from 'modules/coins/charts/public';
import { type SupportedCurrency, useQueryMarketTickers } from 'modules/coins/public';
import type { CandlePoint } from 'modules/shared/charts/ChartPoint';
import { ChartTimelineButtons, K_CHART_MARKET_DETAIL_SCREEN } from 'modules/shared/charts/ChartTimelineButtons';
import type { ChartInterval } from 'modules/shared/charts/intervals';
import { allTimelineLabels } from 'modules/shared/charts/timelineLabels';
import { useChartHeight } from 'modules/shared/charts/useChartHeight';
import { useSelectedPoint } from 'modules/shared/charts/useSelectedPoint';
import { LoadingCircle } from 'packages/components/loaders/LoadingCircle';
import { useRetry } from 'packages/components/states/useRetry';
import { useTranslation } from 'packages/i18n';
import { DovraLogoSolid, ShareAlternative } from 'packages/icons';
import { hasNoAnswer } from 'packages/network';
import { BottomSheetService, Box, Button, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_MARKET_PRICE_PERIOD_BUTTON,
  K_TRACKING_DOVRA_SWITCH_CHART_TO_CANDLE_STICK,
  K_TRACKING_DOVRA_SWITCH_CHART_TO_LINE,
} from 'packages/tracking/events';
import { useMemo, useState } from 'react';
import { CandleHeadline, PriceHeadline } from './ChartHeadline';
import { getCandleTime, toChartPoints } from './chartPoints';
import { ChartCandleStickIcon, ChartLineIcon } from './icons';
import { MarketDetailShareBottomSheet } from './MarketDetailShareBottomSheet';
import { useQueryPrices } from './prices';
import { useStateIsShowCandleStick } from './useStateIsShowCandleStick';

type MarketChartProps = {
  wallet: SupportedCurrency;
  isShowMarketShare?: boolean;
  /**
   * Called after a period is chosen, with its interval; the first period is not reported.
   */
  onPressTimelineButton?: (period: { interval: ChartInterval }) => void;
};

export const K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_MARKET_DETAIL_SCREEN =
  'Page - Market Details Screenshot Popup: View Page';

/**
 * Passed to useSelectedPoint in ReadPrices; a lower value would mean more renders while the finger
 * moves.
 */
const READS_EVERY_MS = 100;
/**
 * A position in the list that allTimelineLabels returns, not an interval. If that list is
 * reordered, the chart starts with another period.
 */
const WEEK = 1;

/** What a coin costs, and how that moved. Another coin on the same page starts anew: nothing of the last one stays. */
export const MarketChart = (props: MarketChartProps) => <Chart key={props.wallet.currencyGroup} {...props} />;

function Chart({ wallet, isShowMarketShare = false, onPressTimelineButton }: MarketChartProps) {
  const { currencyGroup } = wallet;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const [period, setPeriod] = useState(WEEK);
  const [isCandles, setIsCandles] = useStateIsShowCandleStick();
  // The state keeps only the position; the interval is looked up on each render, and position and
  // list must agree, as the lookup asserts that an entry exists.
  const interval = allTimelineLabels(t)[period]!.value;

  const history = useQueryPrices({ currencyGroup, interval });
  // The price comes from a query of its own, so the headline can show it while the history is
  // loading or has failed.
  const latestPrice = useQueryMarketTickers({ currencyGroup }).data?.[0]?.latestPrice;
  // Sorting and joining the history is repeated only when the data, the period or the form
  // changes, not on each new latest price. The result is in order of time, which makes points[0]
  // the start of the change shown in the headline.
  const points = useMemo(
    () => toChartPoints(history.data ?? [], interval, isCandles),
    [history.data, interval, isCandles],
  );

  const changePeriod = (next: number) => {
    // Read from the list by the new position, because interval still belongs to the old period
    // until the next render.
    const chosen = allTimelineLabels(t)[next]!.value;
    setPeriod(next);
    logEvent(K_TRACKING_DOVRA_PAGE_MARKET_PRICE_PERIOD_BUTTON, { currency_group: currencyGroup, time_period: chosen });
    onPressTimelineButton?.({ interval: chosen });
  };
  const changeForm = () => {
    logEvent(isCandles ? K_TRACKING_DOVRA_SWITCH_CHART_TO_LINE : K_TRACKING_DOVRA_SWITCH_CHART_TO_CANDLE_STICK);
    setIsCandles(!isCandles);
  };
  const share = () => {
    // The range is taken from the history and not from the points: a joined candle bears the time
    // of its first price. With prices at 10:00 and 10:29 in one candle, the range ends at 10:29.
    // Blocks are in seconds, Date wants milliseconds.
    const blocks = history.data?.map(({ block }) => block * 1000);
    // Covers a history that is not there yet and an empty one; Math.min of nothing is Infinity,
    // which makes an invalid date.
    if (!blocks?.length) return;
    const [startDate, endDate] = [new Date(Math.min(...blocks)), new Date(Math.max(...blocks))];
    // Gathered once at the press, so the open sheet keeps these values when a new price comes in.
    const shown = { currencyGroup, wallet, interval, latestPrice, startDate, endDate, prices: points };
    logEvent(K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_MARKET_DETAIL_SCREEN);
    BottomSheetService.show({
      renderContent: () => <MarketDetailShareBottomSheet {...shown} isShowCandleStick={isCandles} />,
    });
  };
  // The button shows the form that a press leads to, not the present one.
  const FormIcon = isCandles ? ChartLineIcon : ChartCandleStickIcon;

  return (
    <Box testID="MarketChart">
      <ReadPrices
        {...{ wallet, interval, latestPrice, isCandles }}
        points={history.data && points}
        history={history}
        onShare={isShowMarketShare ? share : undefined}
      />
      <Box alignItems="flex-end" px="m" mb="xs" opacity={0.2}>
        <DovraLogoSolid color={colors.inkTertiary} aria-hidden />
      </Box>
      <Box flexDirection="row" alignItems="center" px="m" gap="xs">
        <ChartTimelineButtons
          activeIdx={period}
          labels={allTimelineLabels}
          chartType={K_CHART_MARKET_DETAIL_SCREEN}
          onChange={changePeriod}
        />
        <IconButton
          variant="icon-20"
          borderRadius="xxs"
          borderWidth={1}
          borderColor="canvasSecondary"
          accessibilityLabel={t(isCandles ? 'market.chart.line.label' : 'market.chart.candles.label')}
          onPress={changeForm}
        >
          <FormIcon width={20} height={20} />
        </IconButton>
      </Box>
    </Box>
  );
}

type ReadPricesProps = {
  wallet: SupportedCurrency;
  interval: ChartInterval;
  latestPrice: number | undefined;
  /** Undefined while they are not known. */
  points: CandlePoint[] | undefined;
  /**
   * Passed whole, since both the loading state here and the retry in Failure are read from it.
   */
  history: ReturnType<typeof useQueryPrices>;
  isCandles: boolean;
  /**
   * Without it there is no share button, and PriceHeadline shows its larger help icon.
   */
  onShare?: () => void;
};

/** The prices, and what a finger on them reads. Only the headline is drawn while it moves. */
function ReadPrices({ wallet, interval, latestPrice, points, history, isCandles, onShare }: ReadPricesProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { index, handlers } = useSelectedPoint(READS_EVERY_MS);
  // The index counts in the points drawn at present. If a change of period or form leaves fewer of
  // them, an index past the end gives undefined and the headline returns to the latest price.
  const selected = index === undefined ? undefined : points?.[index];
  const height = useChartHeight();
  // Cannot be true together with Failure, which draws only when hasNoAnswer holds, so the box does
  // not show two circles.
  const isLoading = !history.data && !hasNoAnswer(history);
  return (
    <>
      <Box minHeight={80} px="m" flexDirection="row" alignItems="center" gap="m">
        {isCandles && selected ? (
          <CandleHeadline candle={selected} span={getCandleTime(interval)} />
        ) : (
          <>
            <PriceHeadline
              {...{ latestPrice, selected }}
              name={wallet.name}
              first={points?.[0]}
              isHelpSmall={onShare !== undefined}
            />
            {onShare && (
              <IconButton accessibilityLabel={t('general.label.share_image')} onPress={onShare}>
                <ShareAlternative />
              </IconButton>
            )}
          </>
        )}
      </Box>
      {/* As high for a line as for candles: what lies below stays where it is. */}
      <Box height={height + CANDLE_ROOM} justifyContent="center" aria-busy={isLoading}>
        {isLoading && <LoadingCircle color={colors.canvasSecondary} />}
        {points && isCandles && <CandleChart data={points} height={height} {...handlers} />}
        {points && !isCandles && <ChartLineV3 data={points} color={wallet.color} height={height} {...handlers} />}
        <Failure name={wallet.name} history={history} />
      </Box>
    </>
  );
}

/** In place of the chart alone: the price is known without its history, and another period may be there. */
function Failure({ name, history }: { name: string; history: ReturnType<typeof useQueryPrices> }) {
  const { t } = useTranslation();
  // Without its own way to refetch, the whole screen tries again.
  const { hasFailed, retry } = useRetry({ ...history, refetch: undefined });
  // Must stay below the hooks, which React needs in the same order on each render.
  if (!hasNoAnswer(history)) return null;
  return (
    <Box alignItems="center" px="xl" gap="xs">
      {hasFailed ? (
        <>
          <Text variant="label16" fontFamily="Inter-SemiBold" textAlign="center">
            {t('trade.error.chart.title', { token_name: name })}
          </Text>
          <Text color="inkSecondary" textAlign="center">
            {t('trade.error.chart.label')}
          </Text>
          <Button variant="tertiary" onPress={() => void retry()}>
            {t('trade.error.chart.cta')}
          </Button>
        </>
      ) : (
        <LoadingCircle />
      )}
    </Box>
  );
}
