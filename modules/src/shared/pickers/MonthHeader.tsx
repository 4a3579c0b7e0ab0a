/*
 * Shows the name and year of a month between four buttons that step by a year or a month. It does
 * not move the month itself: the parent is asked through `canGo` whether a step is possible and
 * told through `onGo` when one is pressed.
 */
import type { Dayjs } from 'dayjs';
import { useTranslation } from 'packages/i18n';
import { ChevronLeft, ChevronRight, DoubleChevronLeft, DoubleChevronRight } from 'packages/icons';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { getMonthName } from 'packages/utils/dates';

type Props = {
  month: Dayjs;
  /** Whether the calendar may go so many months on, or back. */
  canGo: (months: number) => boolean;
  /**
   * Gets a signed count, here -12, -1, 1 or 12, the same number that `canGo` was asked about.
   */
  onGo: (months: number) => void;
  /** Tests find the month's name by this. */
  testID?: string;
};

/** The name of a month between the ways to other ones. */
export function MonthHeader({ month, canGo, onGo, testID }: Props) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  // Ties the permission, the look and the action of a button to one number, so they cannot drift
  // apart. `canGo` runs during rendering and therefore has to answer for the month now shown.
  const step = (label: string, Icon: IconComponent, months: number) => {
    const disabled = !canGo(months);
    return (
      <IconButton accessibilityLabel={label} disabled={disabled} onPress={() => onGo(months)}>
        <Icon width={20} height={20} color={disabled ? colors.inkTertiary : colors.inkPrimary} />
      </IconButton>
    );
  };
  // The name takes the space left between the buttons, and `aria-live` lets a screen reader
  // announce it after a step.
  return (
    <Box flexDirection="row" alignItems="center">
      {step(t('calendar.previous_year.label'), DoubleChevronLeft, -12)}
      {step(t('calendar.previous_month.label'), ChevronLeft, -1)}
      <Text
        flex={1}
        variant="label16"
        textAlign="center"
        fontFamily="Inter-SemiBold"
        aria-live="polite"
        testID={testID}
      >
        {`${getMonthName(month.month(), i18n.language, true)} ${month.year()}`}
      </Text>
      {step(t('calendar.next_month.label'), ChevronRight, 1)}
      {step(t('calendar.next_year.label'), DoubleChevronRight, 12)}
    </Box>
  );
}
