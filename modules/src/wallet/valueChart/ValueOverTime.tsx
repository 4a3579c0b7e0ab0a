import { DiffPriceText, formatRupiah, LeadingFigure } from 'modules/coins/public';
import type { ChartType } from 'modules/shared/charts/ChartTimelineButtons';
import { formatMoment } from 'modules/shared/charts/formatMoment';
import { valueChartTimelineLabels } from 'modules/shared/charts/timelineLabels';
import { useSelectedPoint } from 'modules/shared/charts/useSelectedPoint';
import { useAuth } from 'packages/auth/useAuth';
import { useTranslation } from 'packages/i18n';
import { ShareAlternative } from 'packages/icons';
import { hasNoAnswer, type QueryState } from 'packages/network';
import { BottomSheetService, Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import type { Decimal } from 'packages/utils/bn';
import { type ComponentProps, type ReactElement, useCallback, useState } from 'react';
import { WalletShareBottomSheet } from '../share/WalletShareBottomSheet';
import { AccountValueChart } from './AccountValueChart';
import type { AccountValuePoint } from './api';
import { getValueChartTimeframe } from './queries';
import { useValueSeries, type ValuePoint } from './useValueSeries';

const READS_EVERY_MS = 150;

/** The period that a chart of belongings shows. */
export function useValuePeriod() {
  const { t } = useTranslation();
  const [index, choose] = useState(0);
  const interval = valueChartTimelineLabels(t)[index]!.value;
  return { index, choose, interval, timeframe: getValueChartTimeframe(interval) };
}

type Props = {
  period: ReturnType<typeof useValuePeriod>;
  /** What it was worth within that period. */
  history: QueryState<AccountValuePoint[]>;
  /** What it is worth now. */
  total: QueryState<Decimal>;
  chartType: ChartType;
  /** Gives way to the point that a finger reads. */
  headline: ReactElement;
  /** What the shared picture tells beside the line. */
  share: Pick<ComponentProps<typeof WalletShareBottomSheet>, 'asset' | 'currencyGroups'>;
  /** Logged when the picture is asked for. */
  shareEvent: string;
};

/** What somebody's belongings are worth, how that has changed, and what it was at any moment of the period. */
export function ValueOverTime({ period, history, total, chartType, headline, share, shareEvent }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isLoggedIn } = useAuth();
  const { logEvent } = useTracking();
  const points = useValueSeries(history.data, total);
  const { index, handlers } = useSelectedPoint(READS_EVERY_MS);
  const selected = index === undefined ? undefined : points[index];
  const [first, last] = [points[0], points.at(-1)];
  const isKnown = history.data !== undefined && total.data !== undefined;
  const isError = hasNoAnswer(history) || hasNoAnswer(total);

  const [refetchHistory, refetchTotal] = [history.refetch, total.refetch];
  const refetch = useCallback(
    () => Promise.all([refetchHistory?.(), refetchTotal?.()]),
    [refetchHistory, refetchTotal],
  );
  const openShare = () => {
    const [currentPrice, diffPrice] = [(selected ?? last)?.y ?? 0, first?.y ?? 0];
    logEvent(shareEvent, { status: diffPrice <= currentPrice ? 'Profit' : 'Loss' });
    const series = { currentPrice, diffPrice, interval: period.interval, totalAccountValue: points };
    BottomSheetService.show({ renderContent: () => <WalletShareBottomSheet {...share} {...series} /> });
  };
  return (
    <Box>
      <Box flexDirection="row" alignItems="center" px="m" gap="m">
        <Box flex={1}>
          {/* It keeps its place: the chart must not move under the finger. */}
          <Box opacity={selected ? 0 : 1}>{headline}</Box>
          {selected && <PointHeadline point={selected} />}
        </Box>
        {isLoggedIn && (
          <IconButton
            // A picture of what isn't known yet would say that nothing has changed.
            disabled={!isKnown}
            opacity={isKnown ? 1 : 0.6}
            onPress={openShare}
            accessibilityLabel={t('general.label.share_image')}
            testID="btn-share"
          >
            <ShareAlternative color={colors.inkPrimary} />
          </IconButton>
        )}
      </Box>
      <Box px="m" minHeight={22}>
        <DiffPriceText
          currentPrice={isKnown ? ((selected ?? last)?.value ?? '0') : undefined}
          diffPrice={first?.value}
          arrowSize={20}
          showValue
          showZeroPercentage
          enableObfuscation
          testID="lbl-asset-upordown"
        />
      </Box>
      <AccountValueChart
        {...handlers}
        data={points}
        isLoading={!isKnown}
        isError={isError}
        refetchValueChart={refetch}
        displayFlatline={isKnown && points.length === 0}
        flatlineText={total.data && formatRupiah(total.data)}
        enableObfuscation
        lineColor={colors[first && last && first.y > last.y ? 'alertDanger' : 'alertSuccess']}
        backgroundColor={colors.canvasPrimary}
        buttonColor={colors.subduedProduct}
        chartType={chartType}
        timelineIndex={period.index}
        onTimelineChange={period.choose}
        prefixTestID="lbl-total-asset-chart"
      />
    </Box>
  );
}

/** What a finger reads on the chart, in the place of the headline. */
export const PointHeadline = ({ point: { date, marker } }: { point: ValuePoint }) => (
  <Box position="absolute" left={0} right={0} top={0} testID="chart-point">
    <Text variant="label12" color="inkTertiary">
      {formatMoment(date)}
    </Text>
    <LeadingFigure mt="xxxs">{marker}</LeadingFigure>
  </Box>
);
