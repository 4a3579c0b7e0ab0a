import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { getMonthName } from 'packages/utils/dates';
import { useState } from 'react';
import { Wheel } from './Wheel';

const FIRST_YEAR = 1900;
const numbers = (from: number, count: number) => Array.from({ length: count }, (_, index) => String(from + index));
const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

type Props = { value?: Date; startValue?: Date; onCancel: () => void; onConfirm: (date: Date) => void };

/** Day, month and year on wheels. Without a date they stand at `startValue`, or today. */
export function DatePickerComponent({ value, startValue, onCancel, onConfirm }: Props) {
  const { t, i18n } = useTranslation();
  const language = i18n.language === 'id' ? 'id' : 'en';
  // The day as it was chosen: a shorter month on the way to another one does not change it.
  const [{ year, month, wanted }, setDate] = useState(() => {
    const start = value ?? startValue ?? new Date();
    return { year: start.getFullYear(), month: start.getMonth(), wanted: start.getDate() };
  });
  const turn = (change: { year?: number; month?: number; wanted?: number }) =>
    setDate((last) => ({ ...last, ...change }));
  const days = daysIn(year, month);
  const day = Math.min(wanted, days);
  const years = numbers(FIRST_YEAR, Math.max(year, new Date().getFullYear()) - FIRST_YEAR + 1);
  const months = Array.from({ length: 12 }, (_, index) => getMonthName(index, language, true)!);

  return (
    <Box px="m" pb="m">
      <Box flexDirection="row" columnGap="xs">
        <Wheel
          label={t('date.day.label')}
          entries={numbers(1, days)}
          index={day - 1}
          onChange={(index) => turn({ wanted: index + 1 })}
        />
        <Wheel
          label={t('date.month.label')}
          entries={months}
          index={month}
          onChange={(index) => turn({ month: index })}
        />
        <Wheel
          label={t('date.year.label')}
          entries={years}
          index={year - FIRST_YEAR}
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
