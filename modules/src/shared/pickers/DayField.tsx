import { useTranslation } from 'packages/i18n';
import { BottomSheetService } from 'packages/tessel-ui';
import { getMonthName } from 'packages/utils/dates';
import { useState } from 'react';
import { TextInputBase } from '../form/TextInputBase';
import { type CalendarProps, MonthCalendar } from './MonthCalendar';
import { type FieldSettings, PickerField } from './PickerField';

type Props = FieldSettings & CalendarProps & { label: string };

/** A field with a day, which is chosen in a calendar. */
export function DayField({ value, min, max, onChange, ...settings }: Props) {
  const { i18n } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const language = i18n.language === 'id' ? 'id' : 'en';
  const open = () => {
    setIsOpen(true);
    void BottomSheetService.show({
      title: settings.label,
      renderContent: ({ close }) => (
        <MonthCalendar
          {...{ value, min, max }}
          onChange={(day) => {
            close();
            onChange(day);
          }}
        />
      ),
      onCancelCallback: () => setIsOpen(false),
    });
  };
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
