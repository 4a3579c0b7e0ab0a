/*
 * Lists the weekdays as radio buttons, named in the current language. The group works with day
 * numbers while value and onChange carry whole Weekday objects, so dayOf stands between the two.
 */
import { useTranslation } from 'packages/i18n';
import { RadioButton, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils';
import { PickerFrame } from './PickerFrame';
import { K_DCA_WEEKLY_SCHEDULE_OPTION, type Weekday } from './weekdays';

/** The weekday of a purchase. */
export function DCASchedulePickerWeekly({ value, onChange }: { value: Weekday; onChange: (day: Weekday) => void }) {
  const { i18n } = useTranslation();
  const language = i18n.language;
  // A number outside 0 to 6 falls back to the first entry, Sunday. Both directions pass through
  // here, so the group has a day to mark and onChange gets an entry of the list itself.
  const dayOf = (value: number) =>
    K_DCA_WEEKLY_SCHEDULE_OPTION.find((day) => day.value === value) ?? K_DCA_WEEKLY_SCHEDULE_OPTION[0]!;
  return (
    <PickerFrame accessibilityRole="radiogroup">
      <RadioButton.Group value={dayOf(value.value).value} onValueChange={(day) => onChange(dayOf(day))}>
        {K_DCA_WEEKLY_SCHEDULE_OPTION.map(({ titles, value }) => (
          <RadioButton.Item
            key={value}
            value={value}
            p="m"
            highlightEffectEnabled={false}
            {...createTestProps(`lbl-${titles.en}`)}
          >
            <Text variant="label16" fontFamily="Inter-SemiBold">
              {titles[language]}
            </Text>
          </RadioButton.Item>
        ))}
      </RadioButton.Group>
    </PickerFrame>
  );
}
