import { useId } from 'react';
import type { TextInputProps, TextProps } from 'react-native';

type FieldName = { words: TextProps; field: TextInputProps };

/**
 * Gives a field its name for screen readers, and ties it to the words beside it: Android's says of a field only what it holds
 * and what is tied to it. iPhones' says the name anyway, and would repeat the words.
 */
export function useFieldName(name?: string): FieldName {
  const id = useId();
  return {
    words: { nativeID: id, accessibilityLabel: name, accessibilityElementsHidden: true },
    field: { accessibilityLabel: name, accessibilityLabelledBy: id },
  };
}
