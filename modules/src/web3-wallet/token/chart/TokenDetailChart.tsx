/*
 * Shows a token's price, its change and its price line for a chosen time frame. The time frame
 * goes into the query, whose prices become points; the index from the touch handlers picks one of
 * them, and priceShown and changeShown turn all this into the two figures of the head. The same
 * points decide what stands below: Section picks the spinner, the empty shape, the retry row or
 * the line. The head and the time frame buttons are drawn in each of these states, so a failed
 * time frame can be left for another.
 */
import type { TFunction } from 'i18next';
import { ChartLineV3 } from 'modules/coins/charts/public';
import { ChartTimelineButtons } from 'modules/shared/charts/ChartTimelineButtons';
import { useSelectedPoint } from 'modules/shared/charts/useSelectedPoint';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import {
  K_TOKEN_DETAIL_TIMEFRAME_CHART,
  TimeframeChart,
  useQueryTokenPriceChart,
  type W3WToken,
} from 'modules/web3-wallet/core/public';
import { W3WDiffPriceToken } from 'modules/web3-wallet/parts/public';
import { LoadingCircle } from 'packages/components/loaders/LoadingCircle';
import { PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Refresh } from 'packages/icons/Refresh';
import { hasNoAnswer } from 'packages/network';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { writeDate } from 'packages/utils/writeDate';
import { useMemo, useState } from 'react';
import { TokenHead } from '../head/TokenHead';
import { useTrackTokenDetailActivities } from '../useTrackTokenDetailActivities';
import { ChartFallback } from './ChartFallback';
import { changeShown, type PricePoint, priceShown, toPoints } from './points';

/**
 * Shared by the line and the box around it, so the page below keeps its place while the box holds
 * a spinner, a message or the line. The fallback takes 150 of it and leaves 50 for its words.
 */
const K_CHART_HEIGHT = 200;
const READS_EVERY_MS = 50;
/** Fewer points make no line. */
const LEAST_POINTS = 3;

/**
 * Each time frame in K_TOKEN_DETAIL_TIMEFRAME_CHART needs a translation key here, because labels
 * looks its title up by that value.
 */
const names = {
  [TimeframeChart.ONE_HOUR]: 'graph.button.hour',
  [TimeframeChart.ONE_DAY]: 'graph.button.day',
  [TimeframeChart.ONE_WEEK]: 'graph.button.week',
  [TimeframeChart.ONE_MONTH]: 'graph.button.month',
  [TimeframeChart.ONE_YEAR]: 'graph.button.year',
};
/**
 * Keeps the order of K_TOKEN_DETAIL_TIMEFRAME_CHART: choose and activeIdx go between a place in
 * the row and a time frame by that same list.
 */
const labels = (t: TFunction) =>
  K_TOKEN_DETAIL_TIMEFRAME_CHART.map((value) => ({ value, title: t(names[value]), testID: `btn-timeframe-${value}` }));

/** What a token costs, and how that has changed. A finger on the line reads the price of that moment. */
export function TokenDetailChart({ token }: { token: W3WToken }) {
  const { trackClickTimeFrameOnChart } = useTrackTokenDetailActivities();
  const [timeframe, setTimeframe] = useState<TimeframeChart>(TimeframeChart.ONE_DAY);
  const chart = useQueryTokenPriceChart({ blockchainId: token.blockchain.id, tokenId: token.id }, timeframe);
  const prices = chart.data?.prices;
  // Stays undefined until there are prices, which isLoading relies on. The memo keeps one array
  // while a finger moves, so that a new index alone does not convert all the prices again.
  const points = useMemo(() => prices && toPoints(prices), [prices]);
  const { index, handlers } = useSelectedPoint(READS_EVERY_MS);
  // Index 0 is a real point, hence the test against undefined. An index beyond the end of the list
  // gives undefined as well, and the figures are then those without a finger.
  const touched = index === undefined ? undefined : points?.[index];
  // An empty list counts as an answer, so a token without any prices ends the waiting too.
  const isLoading = !points && !hasNoAnswer(chart);
  // A price of '120' shows at once, even before the points are there. With '0' or no price the
  // placeholder is shown while loading, since the last point may yet take the place of a 0.
  const price = priceShown(token.price, points ?? [], touched);
  // Untouched, this is the percentage that came with the points and so fits their time frame;
  // touched, it is worked out from the first point to the touched one.
  const change = changeShown(chart.data?.changes_price_percentage, points ?? [], touched);

  // Takes a place in the row of buttons. The assertion below holds as long as the row is built by
  // labels, which makes one button for each time frame of the list.
  const choose = (place: number) => {
    const chosen = K_TOKEN_DETAIL_TIMEFRAME_CHART[place]!;
    setTimeframe(chosen);
    trackClickTimeFrameOnChart(chosen);
  };
  return (
    <Box>
      <TokenHead token={token}>
        {isLoading && !Number(price ?? 0) ? <PriceShape /> : <Price price={price} />}
        <Box flexDirection="row" alignItems="center" gap="xs" minHeight={20}>
          {isLoading && <PlaceholderLine width={30} noMargin />}
          {change && <W3WDiffPriceToken {...change} textProps={{ fontFamily: 'Inter-SemiBold' }} />}
          {touched && (
            <Text variant="label12" color="inkTertiary">
              {writeDate(touched.date, timeframe === TimeframeChart.ONE_YEAR ? 'DD MMM YYYY' : 'DD MMM HH:mm')}
            </Text>
          )}
        </Box>
      </TokenHead>
      <Box height={K_CHART_HEIGHT} mt="m" justifyContent="center" aria-busy={isLoading} testID="token-chart">
        <Section
          of={{ ...chart, data: points }}
          loading={<Waiting />}
          empty={<NoPrices />}
          failed={(retry) => <Failed retry={retry} />}
        >
          {(known) => (known.length < LEAST_POINTS ? <NoPrices /> : <Line points={known} handlers={handlers} />)}
        </Section>
      </Box>
      <Box px="m" pt="xs" pb="m">
        {/* These stand there without a line, too: another time frame may have one. */}
        <ChartTimelineButtons
          activeIdx={K_TOKEN_DETAIL_TIMEFRAME_CHART.indexOf(timeframe)}
          labels={labels}
          onChange={choose}
        />
      </Box>
    </Box>
  );
}

type LineProps = { points: PricePoint[]; handlers: ReturnType<typeof useSelectedPoint>['handlers'] };

/**
 * Needs at least one point for the assertions below; its caller draws it from LEAST_POINTS
 * upwards.
 */
function Line({ points, handlers }: LineProps) {
  const { colors } = useTheme();
  // Goes by the two ends of the whole line, wherever the finger is. Equal ends do not count as a
  // rise.
  const hasRisen = points[0]!.y < points.at(-1)!.y;
  return (
    <ChartLineV3
      {...handlers}
      data={points}
      height={K_CHART_HEIGHT}
      color={colors[hasRisen ? 'successPrimary' : 'dangerPrimary']}
      testIDChart="token-chart-line"
    />
  );
}

/**
 * Its height of 30 and the two margins of 4 make 38, the line height of Price, so the head does
 * not jump when the figure arrives.
 */
export const PriceShape = () => <PlaceholderLine width={70} height={30} noMargin style={{ marginVertical: 4 }} />;

/**
 * The minimum keeps the row 38 high even when the text shrinks to fit a long figure.
 */
const line = { lineHeight: 38, minHeight: 38 };

/** The figure that leads the page. */
const Price = ({ price }: { price?: string }) => (
  <ShrinkingText variant="h1" css={line} allowFontScaling={false} testID="lbl-token-price">
    {price === undefined ? (
      '-'
    ) : (
      <>
        <Text fontSize={16} color="inkTertiary">
          Rp{' '}
        </Text>
        {bn(price).toFormat()}
      </>
    )}
  </ShrinkingText>
);

export function Waiting() {
  const { colors } = useTheme();
  return <LoadingCircle color={colors.inkTertiary} />;
}

/**
 * Serves both an empty answer and one with too few points for a line. The column is pushed to the
 * bottom, so the shape rests where a line would have its foot.
 */
function NoPrices() {
  const { t } = useTranslation();
  return (
    <Box flex={1} justifyContent="flex-end">
      <Text variant="label12" color="inkSecondary" textAlign="center" px="xl" pb="xs">
        {t('web3.market_screener.token_detail.no_prices.label')}
      </Text>
      <ChartFallback />
    </Box>
  );
}

/**
 * The whole row is one button, so the words as well as the icon ask again. What retry returns is
 * dropped, as the outcome comes back through the query.
 */
function Failed({ retry }: { retry: () => unknown }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="xs"
      minHeight={44}
      px="m"
      onPress={() => void retry()}
    >
      <Text variant="label14" color="inkSecondary" flexShrink={1}>
        {t('section_failed_to_load.title')}
      </Text>
      <Refresh width={16} height={16} color={colors.productPrimary} aria-hidden />
      <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
        {t('section_failed_to_load.cta')}
      </Text>
    </TouchableOpacity>
  );
}
