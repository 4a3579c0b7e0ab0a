import { BottomSheetService } from 'packages/tessel-ui';
import { useState } from 'react';
import { FramedInput } from '../form/LabelledInput';
import { DatePickerComponent } from './DatePickerComponent';
import { type FieldSettings, PickerField } from './PickerField';

type Props = FieldSettings & {
  value?: Date;
  /** Where the wheels stand while there is no date. */
  startValue?: Date;
  format: (date: Date) => string;
  onChange: (date: Date) => void;
};

/** A field with a date that lies far from today, and is turned to on wheels. */
export function DateTextInput({ value, startValue, format, onChange, ...settings }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    setIsOpen(true);
    void BottomSheetService.show({
      title: settings.accessibilityLabel,
      renderContent: ({ close }) => (
        <DatePickerComponent
          value={value}
          startValue={startValue}
          onCancel={close}
          onConfirm={(date) => {
            close();
            onChange(date);
          }}
        />
      ),
      onCancelCallback: () => setIsOpen(false),
    });
  };
  return <PickerField {...settings} Field={FramedInput} value={value && format(value)} isOpen={isOpen} onOpen={open} />;
}
