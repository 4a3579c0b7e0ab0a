/*
 * Turns the purchases of a simulation into two lines, the value of the coins and the money put in,
 * and shows the matching figures above them. The chart reports the point under the finger through
 * the handlers, which sets an index here. With an index the figures come from that purchase, and
 * without one from the summary. The text above the chart thus changes while the lines stay as they
 * are.
 */
import { BalanceText, DiffPriceText, formatRupiah } from 'modules/coins/public';
import { useChartHeight } from 'modules/shared/charts/useChartHeight';
import { useSelectedPoint } from 'modules/shared/charts/useSelectedPoint';
import { useTranslation } from 'packages/i18n';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { getDateFromEpoch } from 'packages/utils/dates';
import { formatNumber } from 'packages/utils/formatAmount';
import { useMemo } from 'react';
import { type DCASimulation, worthAt } from '../figures';
import { useDayText } from '../useDayText';
import { type ChartLineSeries, ChartLines } from './ChartLines';

type Props = {
  simulation: DCASimulation;
  currencyGroup: string;
  /** How many decimals an amount of the coin has. */
  decimals: number;
};

/** What stands around the chart, in points. */
const TAKEN = 400;
const READS_EVERY_MS = 30;

/** What the coins were worth beside what had been put in: today, or where a finger reads the chart. */
export function DCADetailChart({ simulation: { purchases, summary }, currencyGroup, decimals }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const dayText = useDayText();
  // The index is undefined when no point is being read.
  const { index, handlers } = useSelectedPoint(READS_EVERY_MS);
  const height = useChartHeight(TAKEN);

  const valueLabel = t('dca.simulation_detail.investment_amount');
  const capitalLabel = t('dca.simulation_detail.investment_capital');
  // Remembered because this component renders again for each new index. The same array lets the
  // memoised chart see that its data has not changed, and spares formatting every point again.
  const series = useMemo(() => {
    // Pairs amounts with purchases by position, so `rupiah` needs one entry per purchase in the
    // same order. The text is formatted for reading, and the number sets the height.
    const line = (color: string, label: string, rupiah: string[]): ChartLineSeries => ({
      color,
      label,
      values: purchases.map(({ timestamp }, at) => ({
        date: getDateFromEpoch(timestamp),
        marker: formatRupiah(rupiah[at]!),
        y: Number(rupiah[at]),
      })),
    });
    // The holdings up to each purchase at the price of that moment, not just what was bought then:
    // 0.5 coins held at 1200000 give "600000".
    const values = purchases.map(({ accumulatedAmount, assetPrice }) => worthAt(accumulatedAmount, assetPrice));
    // The value comes first because the chart draws the first series on top. The colours are the
    // same as in the legends below.
    return [
      line(colors.productPrimary, valueLabel, values),
      line(
        colors.inkTertiary,
        capitalLabel,
        purchases.map(({ accumulatedFiat }) => accumulatedFiat),
      ),
    ];
  }, [purchases, colors, valueLabel, capitalLabel]);

  // An index past the end also gives undefined, and the figures fall back to the summary.
  const read = index === undefined ? undefined : purchases[index];
  // Both branches have the same shape, so the markup need not know which is shown. The summary has
  // no date of its own, so the day is taken from the last purchase, and the list must not be
  // empty.
  const shown = read
    ? {
        value: worthAt(read.accumulatedAmount, read.assetPrice),
        capital: read.accumulatedFiat,
        coins: read.accumulatedAmount,
        timestamp: read.timestamp,
      }
    : {
        value: summary.finalAssetValue,
        capital: summary.totalFiatInvested,
        coins: summary.totalAssetPurchased,
        timestamp: purchases.at(-1)!.timestamp,
      };
  // Follows the point shown, so the colour can change as the finger moves. An equal value is not a
  // loss.
  const hasLost = bn(shown.value).lt(shown.capital);
  return (
    <Box>
      <Box px="m" gap="xxs" testID="dca_detail_figures">
        <Text variant="label12" color="inkSecondary">
          {dayText(shown.timestamp, true)}
        </Text>
        <Legend color={colors.productPrimary}>{valueLabel}</Legend>
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Box flexShrink={1}>
            <BalanceText variant="h2" color={hasLost ? 'alertDanger' : 'alertSuccess'} testID="lbl-simulated-value">
              {formatRupiah(shown.value)}
            </BalanceText>
          </Box>
          <DiffPriceText currentPrice={shown.value} diffPrice={shown.capital} />
        </Box>
        <Text variant="label12" color="inkSecondary">
          ({currencyGroup} {formatNumber(shown.coins, decimals)})
        </Text>
        <Box flexDirection="row" flexWrap="wrap" columnGap="xs">
          <Legend color={colors.inkTertiary}>{capitalLabel}</Legend>
          <Text fontFamily="Inter-SemiBold" testID="lbl-simulated-capital">
            {formatRupiah(shown.capital)}
          </Text>
        </Box>
      </Box>
      <ChartLines {...handlers} data={series} height={height} testID="dca_detail_chart" />
    </Box>
  );
}

/**
 * The square ties a figure to its line, so it has to get the same theme colour as the series.
 */
const Legend = ({ color, children }: { color: string; children: string }) => (
  <Box flexDirection="row" alignItems="center" gap="xs">
    <Box width={16} height={16} style={{ borderRadius: 3, backgroundColor: color }} />
    <Text variant="label14" flexShrink={1}>
      {children}
    </Text>
  </Box>
);
