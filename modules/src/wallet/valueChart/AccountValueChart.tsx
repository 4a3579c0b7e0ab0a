/*
 * Shows a value series as a line with the period buttons beneath, or what stands in its place.
 * AccountValueChart decides first: a guest gets the teaser, and a failure of the periods
 * themselves leaves just the panel with a retry. Otherwise Chart takes over and puts that panel, a
 * loading circle or the line above the buttons. Failures of the series and of the periods share
 * one retry.
 */
import { replaceEqualDeep } from '@tanstack/react-query';
import { ChartLineV3 } from 'modules/coins/charts/public';
import { BalanceText } from 'modules/coins/public';
import { getReadibilityColor, getReadibilityColorThemeName } from 'modules/shared/cards/getReadibilityColor';
import type { ChartPoint } from 'modules/shared/charts/ChartPoint';
import {
  ChartTimelineButtons,
  type ChartType,
  K_CHART_WALLET_MAIN_SCREEN,
} from 'modules/shared/charts/ChartTimelineButtons';
import { useChartHeight } from 'modules/shared/charts/useChartHeight';
import type { ReadingHandlers } from 'modules/shared/charts/useReadingFinger';
import { useAuth } from 'packages/auth/useAuth';
import { LoadingCircle } from 'packages/components/loaders/LoadingCircle';
import { DarkmodeSupportFade } from 'packages/components/loaders/Placeholder';
import { useRetry } from 'packages/components/states/useRetry';
import { useTranslation } from 'packages/i18n';
import { DovraLogoSolid } from 'packages/icons';
import { Box, useTheme } from 'packages/tessel-ui';
import { ownTouches } from 'packages/tessel-ui/tabs/ownTouches';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useValueChartTimeframe } from './queries';
import { ValueChartTeaser } from './ValueChartTeaser';
import { ValueFailed } from './ValueFailed';

type AccountValueChartProps = ReadingHandlers & {
  data: readonly ChartPoint[];
  /** Whether the series, or a figure that is worked out from it, is still loading. */
  isLoading?: boolean;
  isError?: boolean;
  refetchValueChart?: () => unknown;
  /** A level line with a text, in place of a series without points. */
  displayFlatline?: boolean;
  /**
   * Shown with displayFlatline once loading is over.
   */
  flatlineText?: string;
  /** Hides every amount while the customer hides balances. */
  enableObfuscation?: boolean;
  lineColor: string;
  /**
   * Left out, it stands for the page's own colour.
   */
  backgroundColor?: string;
  /** The colour of the chosen period. */
  buttonColor?: string;
  chartType?: ChartType;
  /** Place of the chosen period. */
  timelineIndex: number;
  /**
   * Gets the place of the pressed period. The chart keeps no place of its own, so the parent must
   * hand the new one back as timelineIndex.
   */
  onTimelineChange?: (index: number) => void;
  /** Begins the test ids of the labels at the highest and the lowest point. */
  prefixTestID?: string;
};

/**
 * replaceEqualDeep returns its first argument if both are deeply equal, so equal plain data in a
 * new array causes no render. Functions are compared by identity: a handler created anew on each
 * render of the parent would defeat the memo, which is what useCallback around refetch avoids in
 * ValueOverTime.
 */
const isSame = (before: AccountValueChartProps, after: AccountValueChartProps) =>
  replaceEqualDeep(before, after) === before;

/** How the value of what a customer owns has moved. Polls of the page around it leave it alone. */
export const AccountValueChart = memo(function AccountValueChart(props: AccountValueChartProps) {
  const { isLoggedIn } = useAuth();
  const timeframes = useValueChartTimeframe();
  const isError = props.isError || timeframes.isError;
  const { hasFailed, retry } = useRetry({
    data: undefined,
    isError,
    // Asks for both again, whichever of them failed; without refetchValueChart just the periods
    // are fetched.
    refetch: () => Promise.all([props.refetchValueChart?.(), timeframes.refetch()]),
  });
  // Must stay below the hooks, which have to run in the same order on each render, also when the
  // customer logs in or out in between.
  if (!isLoggedIn) return <ValueChartTeaser backgroundColor={props.backgroundColor} />;
  const failed = hasFailed && <Failed backgroundColor={props.backgroundColor} retry={retry} />;
  // Another period may be there where one can't be loaded.
  if (failed && timeframes.isError) return failed;
  // An error counts as loading, so Chart draws neither a line nor a flat line from data that is
  // missing. As long as hasFailed is false the circle shows; after that the panel takes its place.
  return <Chart {...props} isLoading={props.isLoading || isError} failed={failed} timeframes={timeframes} />;
}, isSame);

function Failed({ backgroundColor, retry }: { backgroundColor?: string; retry: () => unknown }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The height of the chart, used as a minimum: the buttons beneath don't jump when the panel
  // appears, and longer texts can still make it grow.
  const height = useChartHeight();
  return (
    <ValueFailed
      title={t('wallet.account_value.error.title')}
      color={getReadibilityColor(backgroundColor, { colors })}
      retry={retry}
      style={{ minHeight: height, backgroundColor }}
    />
  );
}

/**
 * The flat line lies over ChartLineV3 and lets touches through to it. The buttons follow the
 * loading of the periods and not of the series, so another period can be chosen while a series is
 * still on its way.
 */
function Chart({
  data,
  isLoading = false,
  failed,
  displayFlatline = false,
  flatlineText,
  enableObfuscation = false,
  lineColor,
  backgroundColor,
  buttonColor,
  chartType = K_CHART_WALLET_MAIN_SCREEN,
  timelineIndex,
  onTimelineChange,
  onDrag,
  onDragEnd,
  prefixTestID = '',
  timeframes: { timeframe, isLoading: isTimeframeLoading },
}: AccountValueChartProps & { failed: ReactNode; timeframes: ReturnType<typeof useValueChartTimeframe> }) {
  const { colors } = useTheme();
  const height = useChartHeight();
  // On the page's own colour the labels stay muted; on any other background, such as that of a
  // coloured card, they take a colour that is readable there.
  const isOnPage = !backgroundColor || backgroundColor === colors.canvasPrimary;
  const fontColor = isOnPage ? 'inkTertiary' : getReadibilityColorThemeName(backgroundColor, { colors });
  return (
    <Box {...ownTouches} style={{ backgroundColor }}>
      <View>
        {failed}
        {!failed && isLoading && (
          <Box height={height} alignItems="center" justifyContent="center" aria-busy>
            <LoadingCircle color={colors.canvasSecondary} />
          </Box>
        )}
        {!isLoading && (
          <ChartLineV3
            {...{ data, height, backgroundColor, enableObfuscation, fontColor, onDrag, onDragEnd }}
            color={lineColor}
            testIDChart="chart-total-asset-value"
            testIDLabelMax={`${prefixTestID}-highest`}
            testIDLabelMin={`${prefixTestID}-lowest`}
          />
        )}
        {!isLoading && displayFlatline && (
          <View style={styles.flat} pointerEvents="none">
            <Box flexDirection="row" alignItems="center" width="95%">
              <View style={[styles.line, { backgroundColor: lineColor }]} />
              <View style={[styles.dot, { backgroundColor: lineColor }]} />
            </Box>
            <BalanceText
              variant="label12"
              mt="xs"
              ml="m"
              color={fontColor}
              enableObfuscation={enableObfuscation}
              testID="lbl-total-asset-chart"
            >
              {flatlineText}
            </BalanceText>
          </View>
        )}
      </View>
      <Box alignItems="flex-end" px="m" mb="xs" opacity={0.2}>
        <DovraLogoSolid color={colors.inkTertiary} aria-hidden />
      </Box>
      <Box px="m">
        {isTimeframeLoading ? (
          <DarkmodeSupportFade style={styles.periods}>
            {['day', 'week', 'month', 'quarter', 'year'].map((period) => (
              <Box key={period} width={50} height={24} bg="canvasSecondary" borderRadius="xxs" />
            ))}
          </DarkmodeSupportFade>
        ) : (
          <ChartTimelineButtons
            {...{ backgroundColor, buttonColor, chartType }}
            activeIdx={timelineIndex}
            labels={() => timeframe}
            onChange={onTimelineChange}
          />
        )}
      </Box>
    </Box>
  );
}

/**
 * The flat line is positioned absolutely, so it takes no room and the chart area keeps its height.
 */
const styles = StyleSheet.create({
  flat: { position: 'absolute', left: 0, right: 0, bottom: 20 },
  line: { flex: 1, height: 2 },
  dot: { width: 12, height: 12, borderRadius: 6 },
  periods: { flexDirection: 'row', justifyContent: 'space-between', height: 30, alignItems: 'center' },
});
