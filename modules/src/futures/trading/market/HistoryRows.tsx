import dayjs from 'dayjs';
import { K_PERPS_FUNDING_HISTORY_DATE_FORMAT } from 'modules/pro/core/public';
import { type More, RowsThatFit } from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

const ROW = 24;
/** The titles above the rows, and the way to more of them below. */
const AROUND = 48;

type Props<Row> = {
  /** Stands over the values. */
  title: string;
  rows: Row[];
  /** What there is room for, titles included. */
  height: number;
  more: More;
  write: (row: Row) => string;
  testID: string;
};

/** What a figure was, each time that it changed, as far as there is room. */
export function HistoryRows<Row extends { timestamp: number }>(props: Props<Row>) {
  const { title, rows, height, more, write, testID } = props;
  const { t } = useTranslation();
  return (
    <Box>
      <Line left={t('pro.chart.last_trades.time.title')} right={title} isTitle />
      <RowsThatFit rows={rows} places={Math.floor((height - AROUND) / ROW)} more={more}>
        {(row, index) => (
          <Line
            key={index}
            left={dayjs(row.timestamp).format(K_PERPS_FUNDING_HISTORY_DATE_FORMAT)}
            right={write(row)}
            testID={`${testID}-${index}`}
          />
        )}
      </RowsThatFit>
    </Box>
  );
}

type LineProps = { left: string; right: string; isTitle?: boolean; testID?: string };

const Line = ({ left, right, isTitle = false, testID }: LineProps) => {
  const font = {
    variant: 'label12',
    maxFontSizeMultiplier: 1,
    fontFamily: isTitle ? 'Inter-SemiBold' : undefined,
  } as const;
  return (
    <Box flexDirection="row" justifyContent="space-between" alignItems="center" gap="xs" height={ROW}>
      <Text {...font} color="inkTertiary">
        {left}
      </Text>
      <Text {...font} color={isTitle ? 'inkTertiary' : 'inkPrimary'} testID={testID}>
        {right}
      </Text>
    </Box>
  );
};
