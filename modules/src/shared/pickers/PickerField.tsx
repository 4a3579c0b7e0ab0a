/*
 * Puts a read-only text field under a pressable surface, so that a press calls the owner's onOpen
 * and nothing is typed. The owner holds both the value and whether the list is open; nothing is
 * kept in state here, and the chevron merely turns with isOpen. A press and a focus through
 * inputRef end in the same function. The inner field is hidden from screen readers, so the surface
 * around it carries the name, the value and the expanded state.
 */
import { ChevronDown } from 'packages/icons';
import { Box, TouchableOpacity } from 'packages/tessel-ui';
import { duration } from 'packages/tessel-ui/motion';
import { type ComponentType, type Ref, useImperativeHandle } from 'react';
import { Keyboard } from 'react-native';
import Animated from 'react-native-reanimated';
import { type TextInputProps, useFieldSize } from '../form/TextInput';
import { nameOf } from './items';

/** Settings that a picker hands on to its text field. */
export type FieldSettings = Pick<
  TextInputProps,
  | 'accessibilityLabel'
  | 'containerStyle'
  | 'disabled'
  | 'error'
  | 'fullBorder'
  | 'isShowErrorMessage'
  | 'label'
  | 'noLabel'
  | 'placeholder'
  | 'testID'
> & {
  /** Moving the focus here opens the list. */
  inputRef?: Ref<{ focus: () => void }>;
};

type Props = FieldSettings & {
  Field: ComponentType<TextInputProps>;
  value: unknown;
  isOpen: boolean;
  isShowListOnFocus?: boolean;
  onOpen: () => void;
};

/** Looks like a text field, and opens a list in place of the keyboard. */
export function PickerField({
  Field,
  value,
  isOpen,
  isShowListOnFocus = true,
  onOpen,
  inputRef,
  accessibilityLabel,
  testID,
  containerStyle,
  ...settings
}: Props) {
  const { disabled, label, placeholder } = settings;
  // An empty text when nothing is chosen, which lets the spoken name fall back to the placeholder.
  const shown = nameOf(value);
  // These centre the chevron: a height of 48 and a labelRoom of 20 put its box at 20 + (48 - 22) /
  // 2 = 33.
  const { height, labelRoom } = useFieldSize();
  const open = () => {
    // The surface ignores presses when disabled, but a focus through inputRef comes straight here.
    if (disabled) return;
    // Another field may still hold the keyboard, which would stay up along with the list.
    Keyboard.dismiss();
    onOpen();
  };
  // Without a dependency list the handle is renewed on each render, and so calls the current
  // onOpen.
  useImperativeHandle(inputRef, () => ({ focus: () => isShowListOnFocus && open() }));

  return (
    <TouchableOpacity
      disabled={disabled}
      onPress={open}
      testID={testID}
      accessibilityLabel={[accessibilityLabel ?? label, shown || placeholder].filter(Boolean).join(', ')}
      accessibilityState={{ disabled, expanded: isOpen }}
    >
      <Box aria-hidden>
        <Field
          {...settings}
          // The surface around it carries the name.
          accessibilityLabel=""
          value={shown}
          editable={false}
          focusable={false}
          pointerEvents="none"
          containerStyle={[containerStyle, { paddingRight: 28 }]}
        />
      </Box>
      <Box
        position="absolute"
        top={labelRoom + (height - 22) / 2}
        right={8}
        width={22}
        height={22}
        alignItems="center"
        justifyContent="center"
        opacity={disabled ? 0.2 : 1}
      >
        <Animated.View
          style={{
            transform: [{ rotate: isOpen ? '180deg' : '0deg' }],
            transitionProperty: 'transform',
            transitionDuration: duration.change,
          }}
        >
          <ChevronDown width={16} height={16} />
        </Animated.View>
      </Box>
    </TouchableOpacity>
  );
}
