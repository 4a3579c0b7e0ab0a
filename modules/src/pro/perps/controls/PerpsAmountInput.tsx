import { readTyped } from 'modules/shared/amount/entry';
import { fromEntry, toShown } from 'modules/shared/amount/entryForm';
import { keepCaret } from 'modules/shared/amount/keepCaret';
import { memo } from 'react';
import { PerpsFormInput, type PerpsFormInputProps } from './PerpsFormInput';

type Props = Omit<PerpsFormInputProps, 'value' | 'onChange' | 'onChangeText' | 'formatter'> & {
  /** In entry form; nothing for an empty field. */
  value?: string;
  /** Takes the field's whole text after an edit; `typeAmount` knows which amount is meant. */
  onChangeText: (typed: string) => void;
};

/** The amount after its field was edited. What has too many decimals, or could mean two numbers, changes nothing. */
export const typeAmount = (amount: string | undefined, typed: string, decimals: number): string | undefined =>
  typed ? readTyped(amount ?? '0', typed, decimals) : undefined;

const LONG = 9;

/** A `PerpsFormInput` for a price or an amount. */
export const PerpsAmountInput = memo(function PerpsAmountInput({ value, style, ...props }: Props) {
  return (
    <PerpsFormInput
      placeholder="0"
      keyboardType="decimal-pad"
      returnKeyType="done"
      maxLength={100}
      {...props}
      value={value === undefined ? '' : toShown(value)}
      onChange={keepCaret}
      style={[fromEntry(value).length > LONG && { fontSize: 10 }, style]}
    />
  );
});
