/*
 * Shows a chosen day as text in a field and opens a bottom sheet with a calendar to change it. The
 * value belongs to the parent; the field only tracks whether its sheet is open. Choosing a day or
 * clearing it closes the sheet first and then informs the parent.
 */
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { getMonthName } from 'packages/utils/dates';
import { useState } from 'react';
import { TextInputBase } from '../form/TextInputBase';
import { type CalendarProps, MonthCalendar } from './MonthCalendar';
import { type FieldSettings, PickerField } from './PickerField';

type Props = FieldSettings &
  CalendarProps & {
    /**
     * Required here because it also serves as the title of the sheet.
     */
    label: string;
    /** Where no day need be chosen: its placeholder can be chosen again, too. */
    onClear?: () => void;
  };

/** A field with a day, which is chosen in a calendar. */
export function DayField({ value, min, max, onChange, onClear, ...settings }: Props) {
  const { i18n } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const language = i18n.language;
  const open = () => {
    setIsOpen(true);
    void BottomSheetService.show({
      title: settings.label,
      // The content uses the value and limits from the render in which the field was pressed. The
      // clear button appears only if the parent allows clearing and a day was chosen by then.
      renderContent: ({ close }) => (
        <>
          <MonthCalendar
            {...{ value, min, max }}
            onChange={(day) => {
              close();
              onChange(day);
            }}
          />
          {onClear && value && (
            <Button
              variant="tertiary"
              containerProps={{ mx: 'm', mb: 'm' }}
              onPress={() => {
                close();
                onClear();
              }}
              testID="btn-clear-day"
            >
              {settings.placeholder ?? ''}
            </Button>
          )}
        </>
      ),
      onCancelCallback: () => setIsOpen(false),
    });
  };
  // Without a day, `value &&` passes `undefined` on, so no date is formatted.
  return (
    <PickerField
      {...settings}
      Field={TextInputBase}
      value={value && `${value.getDate()} ${getMonthName(value.getMonth(), language)} ${value.getFullYear()}`}
      isOpen={isOpen}
      onOpen={open}
    />
  );
}
