import dayjs from 'dayjs';
import { useTranslation } from 'packages/i18n';
import { ChevronLeft, ChevronRight, DoubleChevronLeft, DoubleChevronRight } from 'packages/icons';
import { Box, IconButton, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { getMonthName, getWeekdayNames } from 'packages/utils/dates';
import { useState } from 'react';
import { isWithin, weeksOf } from './calendar';

export type CalendarProps = {
  value?: Date;
  /** The first and the last day that can be chosen. */
  min?: Date;
  max?: Date;
  onChange: (day: Date) => void;
};

/** Chooses a day. */
export function MonthCalendar({ value, min, max, onChange }: CalendarProps) {
  const { t, i18n } = useTranslation();
  const language = i18n.language === 'id' ? 'id' : 'en';
  const [month, setMonth] = useState(() => dayjs(value ?? max ?? new Date()).startOf('month'));
  const monthName = (index: number) => getMonthName(index, language, true);
  const step = (label: string, icon: IconComponent, months: number) => {
    const next = month.add(months, 'month');
    const isOpen = months > 0 ? !max || !next.isAfter(max, 'month') : !min || !next.isBefore(min, 'month');
    return <Step label={label} icon={icon} disabled={!isOpen} onPress={() => setMonth(next)} />;
  };
  return (
    <Box px="m" pb="m">
      <Box flexDirection="row" alignItems="center">
        {step(t('calendar.previous_year.label'), DoubleChevronLeft, -12)}
        {step(t('calendar.previous_month.label'), ChevronLeft, -1)}
        <Text flex={1} textAlign="center" fontFamily="Inter-SemiBold" aria-live="polite">
          {`${monthName(month.month())} ${month.year()}`}
        </Text>
        {step(t('calendar.next_month.label'), ChevronRight, 1)}
        {step(t('calendar.next_year.label'), DoubleChevronRight, 12)}
      </Box>
      <Box flexDirection="row" mt="xs" aria-hidden>
        {getWeekdayNames(language).map((name) => (
          <Text key={name} flex={1} variant="label12" color="inkTertiary" textAlign="center">
            {name}
          </Text>
        ))}
      </Box>
      {weeksOf(month).map((week, index) => (
        <Box key={index} flexDirection="row">
          {week.map((day, place) => {
            if (!day) return <Box key={place} flex={1} />;
            const isChosen = value !== undefined && day.isSame(value, 'day');
            const isOpen = isWithin(day, { min, max });
            return (
              <TouchableHighlight
                key={place}
                flex={1}
                height={44}
                alignItems="center"
                justifyContent="center"
                borderRadius="s"
                bg={isChosen ? 'productPrimary' : undefined}
                disabled={!isOpen}
                accessibilityRole="button"
                accessibilityState={{ selected: isChosen, disabled: !isOpen }}
                accessibilityLabel={`${day.date()} ${monthName(day.month())} ${day.year()}`}
                onPress={() => onChange(day.toDate())}
              >
                <Text
                  color={isChosen ? 'staticLight' : isOpen ? 'inkPrimary' : 'inkTertiary'}
                  opacity={isOpen ? 1 : 0.5}
                >
                  {day.date()}
                </Text>
              </TouchableHighlight>
            );
          })}
        </Box>
      ))}
    </Box>
  );
}

type StepProps = { label: string; icon: IconComponent; disabled: boolean; onPress: () => void };

function Step({ label, icon: Icon, disabled, onPress }: StepProps) {
  const { colors } = useTheme();
  return (
    <IconButton accessibilityLabel={label} disabled={disabled} opacity={disabled ? 0.3 : 1} onPress={onPress}>
      <Icon width={20} height={20} color={colors.inkPrimary} />
    </IconButton>
  );
}
