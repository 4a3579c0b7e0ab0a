/*
 * Shows pills for ready-made ranges and two fields for single days, both working on one window
 * that the caller holds. A pill sends its range with the days that windowOf works out; a field
 * sends its day and turns the range into the custom one. Changes are partial, so the caller has to
 * merge them into the window it has.
 */
import { DayField } from 'modules/shared/pickers/DayField';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { HistoryNotice } from '../HistoryNotice';
import { QuickFilter } from '../QuickFilter';
import { HISTORY_FILTER_TEST_LABELS } from '../testIds';
import {
  getHistoryFilterMinimumDate,
  type HistoryWindow,
  K_HISTORY_FILTER_TIME_RANGE_1M,
  K_HISTORY_FILTER_TIME_RANGE_1W,
  K_HISTORY_FILTER_TIME_RANGE_3M,
  K_HISTORY_FILTER_TIME_RANGE_CUSTOM,
  windowOf,
} from '../window';

/**
 * The ids are the keys by which windowOf finds a length. The custom range has none there, so
 * pressing its pill changes the range alone and leaves both days as they were.
 */
const ranges = [
  {
    id: K_HISTORY_FILTER_TIME_RANGE_1W,
    title: ' pro.history.filter.time_range.1w.pill',
    testID: HISTORY_FILTER_TEST_LABELS.BTN_1W,
  },
  {
    id: K_HISTORY_FILTER_TIME_RANGE_1M,
    title: ' pro.history.filter.time_range.1m.pill',
    testID: HISTORY_FILTER_TEST_LABELS.BTN_1M,
  },
  {
    id: K_HISTORY_FILTER_TIME_RANGE_3M,
    title: ' pro.history.send_receive.filter.time_range.3m.pill',
    testID: HISTORY_FILTER_TEST_LABELS.BTN_3M,
  },
  {
    id: K_HISTORY_FILTER_TIME_RANGE_CUSTOM,
    title: ' pro.history.filter.custom_range.pill',
    testID: HISTORY_FILTER_TEST_LABELS.BTN_CUSTOM_RANGE,
  },
];

type Props = {
  value: HistoryWindow;
  onChange: (window: Partial<HistoryWindow>) => void;
  /** Any day before today can be chosen. */
  hasNoStart?: boolean;
};

/** The days that a history shows, up to now or chosen one by one. */
export function TimeRangeSection({ value: { startDate, endDate, timeRange }, onChange, hasNoStart }: Props) {
  const { t } = useTranslation();
  // Worked out at each render, as three months before now. Undefined leaves both fields without a
  // lower bound.
  const min = hasNoStart ? undefined : getHistoryFilterMinimumDate();
  // The custom range has to go along with the day: under "1W", say, currentDays would work the
  // days out from the range again and the chosen day would be lost.
  const choose = (days: Partial<HistoryWindow>) => onChange({ ...days, timeRange: K_HISTORY_FILTER_TIME_RANGE_CUSTOM });
  // The start can't be set past the end, since the end is its maximum. The end may be set before
  // the start and then pulls it along: with 8 to 10 August, choosing 5 August as the end gives 5
  // to 5 August, not a range that runs backwards.
  return (
    <Box gap="s">
      <QuickFilter
        label={t(' pro.history.filter.time_range.title')}
        filterList={ranges}
        activeQuickFilter={timeRange}
        onPressQuickFilter={(range) => onChange(windowOf(range))}
      />
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Box flex={1}>
          <DayField
            label={t('pro.history.filter.start_date.label')}
            value={startDate}
            min={min}
            max={endDate}
            isShowErrorMessage={false}
            onChange={(day) => choose({ startDate: day })}
            testID={HISTORY_FILTER_TEST_LABELS.BTN_START_DATE}
          />
        </Box>
        <Text color="inkTertiary" aria-hidden>
          -
        </Text>
        <Box flex={1}>
          <DayField
            label={t('pro.history.filter.end_date.label')}
            value={endDate}
            min={min}
            max={new Date()}
            isShowErrorMessage={false}
            onChange={(day) => choose({ endDate: day, startDate: day < startDate ? day : startDate })}
            testID={HISTORY_FILTER_TEST_LABELS.BTN_END_DATE}
          />
        </Box>
      </Box>
      {!hasNoStart && <HistoryNotice />}
    </Box>
  );
}
