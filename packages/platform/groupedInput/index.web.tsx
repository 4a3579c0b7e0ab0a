import { TextInput, type TextInputChangeEvent, type TextInputProps } from 'react-native';
import type * as onPhones from './index';
import { placeIn } from './sameFigures';

/**
 * A browser moves the caret behind a text that is written anew, and an amount gets new groups with nearly every key: the
 * next digit would land at the end. The caret goes back to the digits where it stood.
 */
function keepCaret({ target, nativeEvent }: TextInputChangeEvent) {
  const input = target as unknown as HTMLInputElement;
  const { value: typed, selectionStart } = input;
  const { inputType } = nativeEvent as unknown as InputEvent;
  queueMicrotask(() => {
    let caret = placeIn(input.value, typed, selectionStart ?? typed.length);
    // The key that deletes forwards has to meet a digit, too.
    if (inputType === 'deleteContentForward' && /[.-]/.test(input.value.charAt(caret))) caret += 1;
    input.setSelectionRange(caret, caret);
  });
}

export const GroupedInput: typeof onPhones.GroupedInput = (props: TextInputProps) => (
  <TextInput {...props} onChange={keepCaret} />
);
