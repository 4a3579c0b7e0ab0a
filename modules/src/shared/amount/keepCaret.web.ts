import type { TextInputProps } from 'react-native';

const withoutGroups = (text: string) => text.replace(/[.-]/g, '');

/**
 * A browser moves the caret behind a text that is written anew, and an amount gets new groups with nearly every key: the
 * next digit would land at the end. The caret goes back before the digits that it stood before.
 */
export const keepCaret: TextInputProps['onChange'] = ({ target }) => {
  const input = target as unknown as HTMLInputElement;
  const behind = withoutGroups(input.value.slice(input.selectionStart ?? undefined)).length;
  queueMicrotask(() => {
    let caret = input.value.length;
    while (caret > 0 && withoutGroups(input.value.slice(caret)).length < behind) caret -= 1;
    input.setSelectionRange(caret, caret);
  });
};
