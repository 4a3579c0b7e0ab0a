/*
 * Draws the days 1 to 28 as a grid of radio buttons and hands the pressed day to onChange. It
 * keeps no state, so the mark moves only when the parent passes a new value.
 */
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils';
import { PickerFrame } from './PickerFrame';

/** Every month has these. */
const days = Array.from({ length: 28 }, (_, index) => index + 1);

/** The day of the month of a purchase. */
export function DCASchedulePickerMonthly({ value, onChange }: { value?: number; onChange: (day: number) => void }) {
  // Seven items of 14% take 98% of a row and the eighth wraps, which makes four rows of seven.
  return (
    <PickerFrame p="xxxs" flexDirection="row" flexWrap="wrap" justifyContent="center" accessibilityRole="radiogroup">
      {days.map((day) => {
        // A schedule of another kind has 0 as its date. That matches no day, so the grid starts
        // without a mark.
        const isChosen = day === value;
        return (
          <TouchableOpacity
            key={day}
            width="14%"
            alignItems="center"
            py="xs"
            accessibilityRole="radio"
            accessibilityLabel={String(day)}
            accessibilityState={{ checked: isChosen }}
            onPress={() => onChange(day)}
            {...createTestProps(`lbl-${day}`)}
          >
            <Box
              minWidth={32}
              minHeight={32}
              alignItems="center"
              justifyContent="center"
              borderRadius="full"
              bg={isChosen ? 'productPrimary' : 'canvasPrimary'}
            >
              <Text
                color={isChosen ? 'staticLight' : 'inkPrimary'}
                fontFamily={isChosen ? 'Inter-SemiBold' : 'Inter-Regular'}
                maxFontSizeMultiplier={1.3}
              >
                {day}
              </Text>
            </Box>
          </TouchableOpacity>
        );
      })}
    </PickerFrame>
  );
}
