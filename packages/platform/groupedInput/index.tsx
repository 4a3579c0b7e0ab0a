import { type ComponentRef, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  type TextInputSelectionChangeEvent,
} from 'react-native';
import { afterRewriting, type Edit, placeIn, type Rewriting } from './sameFigures';

type Field = ComponentRef<typeof TextInput>;

/**
 * A text field whose figures are grouped anew with every key. A phone drops what is written into it when another key has
 * come meanwhile, and that key then changes a text that its owner no longer knows. So the owner hears of one edit at a time,
 * as an edit of what it has written last.
 */
export function GroupedInput({ value = '', onChangeText, ref, ...props }: TextInputProps & { ref?: Ref<Field> }) {
  const [edits, setEdits] = useState<Edit[]>([]);
  const told = useRef<Edit>(undefined);
  const last = useRef<Rewriting>(undefined);
  const field = useRef<Field>(null);
  useImperativeHandle(ref, () => field.current!, []);

  // An edit is drawn as it was typed, told, and then drawn again with its answer.
  useLayoutEffect(() => {
    const answered = told.current;
    const next = edits[0];
    told.current = next;
    if (answered) last.current = { ...answered, written: value };
    if (next) {
      const text = last.current?.written === value ? afterRewriting(last.current, next.typed) : next.typed;
      setEdits((all) => all.slice(1));
      if (text !== value) onChangeText?.(text);
    } else if (answered && answered.caret < answered.typed.length && answered.typed !== value) {
      // Android would leave it at the same share of the length, which may be another digit.
      const caret = placeIn(value, answered.typed, answered.caret);
      field.current?.setSelection(caret, caret);
    }
  });

  const noteEdit = ({ nativeEvent: { text, selection } }: TextInputChangeEvent) =>
    setEdits((all) => [...all, { typed: text, caret: selection?.end ?? text.length }]);
  // Whoever selects figures has had time to see what was written.
  const noteSelection = ({ nativeEvent: { selection } }: TextInputSelectionChangeEvent) => {
    if (selection.start !== selection.end) last.current = undefined;
  };
  return (
    <TextInput
      {...props}
      ref={field}
      value={edits.at(-1)?.typed ?? value}
      onChange={noteEdit}
      onSelectionChange={noteSelection}
    />
  );
}
