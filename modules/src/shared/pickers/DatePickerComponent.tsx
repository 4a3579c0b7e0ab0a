/*
 * Lets a customer turn three wheels to a day, a month and a year, and hands over the date only on
 * confirmation. The wheels share one state, from which the number of days and the shown day are
 * derived on each render. Turning a wheel changes only its own part of that state, and cancelling
 * reports nothing.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { getMonthName } from 'packages/utils/dates';
import { useState } from 'react';
import { WheelPicker } from './wheel/WheelPicker';

/**
 * The year wheel's index counts from here, in both directions: 2000 stands at index 100, and index
 * 100 is turned back into 2000.
 */
const FIRST_YEAR = 1900;
const numbers = (from: number, count: number) => Array.from({ length: count }, (_, index) => String(from + index));
/**
 * `month` counts from 0, and day 0 of the following month is the last day of this one: for
 * February 2024, `new Date(2024, 2, 0)` is the 29th. December works too, as month 12 rolls over
 * into the next year.
 */
const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

const column = { containerStyle: { flex: 1 }, itemHeight: 44 };

type Props = { value?: Date; startValue?: Date; onCancel: () => void; onConfirm: (date: Date) => void };

/** Day, month and year on wheels. Without a date they stand at `startValue`, or today. */
export function DatePickerComponent({ value, startValue, onCancel, onConfirm }: Props) {
  const { t, i18n } = useTranslation();
  const language = i18n.language;
  // The day as it was chosen: a shorter month on the way to another one does not change it.
  const [{ year, month, wanted }, setDate] = useState(() => {
    const start = value ?? startValue ?? new Date();
    return { year: start.getFullYear(), month: start.getMonth(), wanted: start.getDate() };
  });
  // Merges into the latest state, so turns of two wheels in quick succession do not undo one
  // another.
  const turn = (change: { year?: number; month?: number; wanted?: number }) =>
    setDate((last) => ({ ...last, ...change }));
  const days = daysIn(year, month);
  // With the 31st wanted, February 2023 shows 28 and March shows 31 again. The confirmed date uses
  // this limited day; `wanted` itself could spill over into the next month.
  const day = Math.min(wanted, days);
  // The list ends with the current year, or with the selected one if that is later, so the
  // selected index lies within the list.
  const years = numbers(FIRST_YEAR, Math.max(year, new Date().getFullYear()) - FIRST_YEAR + 1);
  const months = Array.from({ length: 12 }, (_, index) => getMonthName(index, language, true)!);

  return (
    <Box px="m" pb="m">
      <Box flexDirection="row" columnGap="xs">
        <WheelPicker
          {...column}
          label={t('date.day.label')}
          options={numbers(1, days)}
          selectedIndex={day - 1}
          onChange={(index) => turn({ wanted: index + 1 })}
        />
        <WheelPicker
          {...column}
          label={t('date.month.label')}
          options={months}
          selectedIndex={month}
          onChange={(index) => turn({ month: index })}
        />
        <WheelPicker
          {...column}
          label={t('date.year.label')}
          options={years}
          selectedIndex={year - FIRST_YEAR}
          onChange={(index) => turn({ year: FIRST_YEAR + index })}
        />
      </Box>
      <Box flexDirection="row" columnGap="xs" mt="xl">
        <Box flex={1}>
          <Button variant="tertiary" onPress={onCancel}>
            {t('snackbar.button.close')}
          </Button>
        </Box>
        <Box flex={1}>
          {/* Noon, so that the day stays the same wherever in Indonesia it is looked at. */}
          <Button onPress={() => onConfirm(new Date(year, month, day, 12))} testID="btn-apply-date">
            {t('history.filter.button.apply')}
          </Button>
        </Box>
      </Box>
    </Box>
  );
}
