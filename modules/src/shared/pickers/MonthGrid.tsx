/*
 * Lays out the days of one month in rows of weeks and reports presses on those that are open.
 * `weeksOf` supplies the rows, and the parent decides through `isOpen` which days can be chosen.
 * The grid has no state: the chosen and the marked day come in as props and only affect how a cell
 * looks and is announced.
 */
import type { Dayjs } from 'dayjs';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import { getMonthName } from 'packages/utils/dates';
import { weeksOf } from './calendar';

type Props = {
  month: Dayjs;
  /** The weekday with which a row begins; 0 is Sunday. */
  firstWeekday: 0 | 1;
  value?: Dayjs;
  /** A day that the eye should find, chosen or not. */
  marked?: Dayjs;
  /**
   * Asked for each day on every render, so it should be quick and free of side effects.
   */
  isOpen: (day: Dayjs) => boolean;
  onChange: (day: Dayjs) => void;
};

/** The days of a month, of which some can be chosen. */
export function MonthGrid({ month, firstWeekday, value, marked, isOpen, onChange }: Props) {
  const { i18n } = useTranslation();
  const monthName = getMonthName(month.month(), i18n.language, true);
  return weeksOf(month, firstWeekday).map((week, index) => (
    <Box key={index} flexDirection="row">
      {week.map((day, place) => {
        // A place without a day still takes up its share of the row, which keeps the other days
        // under their weekdays.
        if (!day) return <Box key={place} flex={1} />;
        // Compared by calendar day, so the time of day in `value` makes no difference.
        const isChosen = value !== undefined && day.isSame(value, 'day');
        // A marked day keeps its full contrast even when it is disabled. If it is also the chosen
        // one, the colours of the choice win.
        const isMarked = marked !== undefined && day.isSame(marked, 'day');
        const disabled = !isOpen(day);
        return (
          <TouchableHighlight
            key={place}
            flex={1}
            height={44}
            alignItems="center"
            justifyContent="center"
            borderRadius="s"
            bg={isChosen ? 'productPrimary' : isMarked ? 'canvasSecondary' : undefined}
            disabled={disabled}
            accessibilityRole="button"
            accessibilityState={{ selected: isChosen, disabled }}
            accessibilityLabel={`${day.date()} ${monthName} ${day.year()}`}
            onPress={() => onChange(day)}
          >
            <Text
              color={isChosen ? 'staticLight' : disabled && !isMarked ? 'inkTertiary' : 'inkPrimary'}
              fontFamily={isChosen || isMarked ? 'Inter-SemiBold' : undefined}
              opacity={disabled && !isMarked ? 0.5 : 1}
            >
              {day.date()}
            </Text>
          </TouchableHighlight>
        );
      })}
    </Box>
  ));
}
