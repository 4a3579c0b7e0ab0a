import { Modal } from 'packages/components/modal/Modal';
import { Box } from 'packages/tessel-ui';
import { type ComponentType, useRef, useState } from 'react';
import type { TextInputProps } from '../form/TextInput';
import type { Item } from './items';
import { type FieldSettings, PickerField } from './PickerField';
import { SearchList, type SearchListProps } from './SearchList';
import { MOVE_ON_MS } from './withBottomSheet';

type Props<Choice> = FieldSettings &
  Omit<SearchListProps<Choice>, 'onBack' | 'onClick'> & {
    value?: Choice;
    onChange: (item: Choice) => void;
    /** Runs shortly after a choice, to move on in the form. */
    onSubmitEditing?: () => void;
    /** Whether a focus that the form moves here opens the list. */
    isShowListOnFocus?: boolean;
  };

/** Makes a picker of a text field: its choices fill the screen and can be searched. */
export function withSearchList(Field: ComponentType<TextInputProps>) {
  return function SearchListPicker<Choice extends Item>({
    value,
    onChange,
    onSubmitEditing,
    isShowListOnFocus,
    accessibilityLabel,
    containerStyle,
    disabled,
    error,
    fullBorder,
    inputRef,
    isShowErrorMessage,
    label,
    noLabel,
    placeholder,
    testID,
    ...list
  }: Props<Choice>) {
    const [isOpen, setIsOpen] = useState(false);
    const modal = useRef<Modal>(null);
    const settings = {
      accessibilityLabel,
      containerStyle,
      disabled,
      error,
      fullBorder,
      inputRef,
      isShowErrorMessage,
      isShowListOnFocus,
      label,
      noLabel,
      placeholder,
      testID,
    };

    const choose = async (item: Choice) => {
      setIsOpen(false);
      // What the choice opens must not meet a page that is still leaving.
      await modal.current?.awaitHide();
      onChange(item);
      if (onSubmitEditing) setTimeout(onSubmitEditing, MOVE_ON_MS);
    };

    return (
      <>
        <PickerField {...settings} Field={Field} value={value} isOpen={isOpen} onOpen={() => setIsOpen(true)} />
        <Modal ref={modal} isVisible={isOpen} onBackButtonPress={() => setIsOpen(false)} style={{ margin: 0 }}>
          <Box flex={1} bg="canvasPrimary">
            <SearchList {...list} onBack={() => setIsOpen(false)} onClick={choose} />
          </Box>
        </Modal>
      </>
    );
  };
}
