import { BottomSheetService } from 'packages/tessel-ui';
import { type ComponentType, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import type { TextInputProps } from '../form/TextInput';
import { BottomSheetKYCDropdown, dropdownHeight } from './BottomSheetKYCDropdown';
import type { Item } from './items';
import { type FieldSettings, PickerField } from './PickerField';

type Props<Choice> = Omit<FieldSettings, 'error'> & {
  data?: Choice[];
  value?: Choice;
  onChange: (item: Choice) => void;
  /** Runs shortly after a choice, to move on in the form. */
  onSubmitEditing?: () => void;
  /** The sheet's title, where it is not the placeholder. */
  bottomSheetPlaceholder?: string;
};

export const MOVE_ON_MS = 500;

/** Makes a picker of a text field: its choices rise in a bottom sheet. */
export function withBottomSheet(Field: ComponentType<TextInputProps>) {
  return function BottomSheetPicker<Choice extends Item>({
    data = [],
    value,
    onChange,
    onSubmitEditing,
    bottomSheetPlaceholder,
    ...settings
  }: Props<Choice>) {
    const [isOpen, setIsOpen] = useState(false);
    const title = bottomSheetPlaceholder ?? settings.placeholder;

    const choose = (item: Choice) => {
      setIsOpen(false);
      onChange(item);
      if (onSubmitEditing) setTimeout(onSubmitEditing, MOVE_ON_MS);
    };
    const latest = useRef({ choose, data });
    useLayoutEffect(() => {
      latest.current = { choose, data };
    });

    // Choices that arrive while the sheet is open replace it, and only the last sheet tells that the picker has closed.
    const content = isOpen ? JSON.stringify([title, data]) : undefined;
    const shown = useRef(content);
    useEffect(() => {
      shown.current = content;
      if (!content) return;
      const { data } = latest.current;
      BottomSheetService.show({
        renderContent: ({ close }) => (
          <BottomSheetKYCDropdown
            data={data}
            placeholder={title}
            onSelect={(item) => latest.current.choose(item)}
            closeSheet={close}
          />
        ),
        snapPoints: [dropdownHeight(data.length, Dimensions.get('window'))],
        onCancelCallback: () => shown.current === content && setIsOpen(false),
      });
    }, [content, title]);

    return <PickerField {...settings} Field={Field} value={value} isOpen={isOpen} onOpen={() => setIsOpen(true)} />;
  };
}
