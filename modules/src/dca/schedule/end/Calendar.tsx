import dayjs from 'dayjs';
import { MonthGrid } from 'modules/shared/pickers/MonthGrid';
import { Box } from 'packages/tessel-ui';
import { type ComponentProps, useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { CalendarMonthHeader } from './CalendarMonthHeader';

/** Less is a press with an unsteady finger. */
const SWIPE = 40;

type Props = Omit<ComponentProps<typeof MonthGrid>, 'month' | 'firstWeekday'>;

/** Days to come, by the month. A swipe turns the page. */
export function Calendar({ value, ...grid }: Props) {
  const [month, setMonth] = useState(() => (value ?? dayjs()).startOf('month'));
  const go = (months: number) => setMonth((last) => last.add(months, 'month'));
  const swipe = Gesture.Pan()
    .activeOffsetX([-SWIPE, SWIPE])
    .failOffsetY([-SWIPE / 2, SWIPE / 2])
    .runOnJS(true)
    .onEnd(({ translationX }) => go(translationX < 0 ? 1 : -1));
  return (
    <Box>
      <CalendarMonthHeader month={month} onGo={go} />
      <GestureDetector gesture={swipe} touchAction="pan-y">
        {/* As tall as the longest month, so that nothing below it moves. */}
        <Box minHeight={6 * 44}>
          <MonthGrid month={month} firstWeekday={0} value={value} {...grid} />
        </Box>
      </GestureDetector>
    </Box>
  );
}
