import { useState } from 'react';
import { readTyped } from './entry';
import { parse, toShown } from './entryForm';

/** Whole rupiah in a field of text, for a form that keeps nothing but their digits; none as long as nobody has typed. */
export function useRupiahText(digits: string, onChange: (digits: string) => void) {
  // A comma that somebody has typed stays in view, and keeps the digits behind it off.
  const [mark, setMark] = useState('');
  const entry = `${digits || 0}${mark}`;
  return {
    value: digits && toShown(entry, 0),
    onChangeText: (typed: string) => {
      const next = readTyped(entry, typed.replace(/^Rp ?/, ''), 0);
      setMark(next.endsWith('.') ? '.' : '');
      onChange(parse(next).value);
    },
  };
}
