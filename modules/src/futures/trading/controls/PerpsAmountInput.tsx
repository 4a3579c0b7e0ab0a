import { takesEdit } from 'modules/pro/trade/public';
import { isPasteRefused, readTyped } from 'modules/shared/amount/entry';
import { fromEntry, toShown } from 'modules/shared/amount/entryForm';
import { memo } from 'react';
import { PerpsFormInput, type PerpsFormInputProps } from './PerpsFormInput';

type Props = Omit<PerpsFormInputProps, 'value' | 'onChange' | 'onChangeText' | 'preview' | 'formatter'> & {
  /** In entry form; nothing for an empty field. */
  value?: string;
  /** Takes the field's whole text after an edit; `typeAmount` knows which amount is meant. */
  onChangeText: (typed: string) => void;
  decimals: number;
};

/** The amount after its field was edited. What has too many decimals, or could mean two numbers, changes nothing. */
export function typeAmount(amount: string | undefined, typed: string, decimals: number): string | undefined {
  if (!typed) return undefined;
  return isPasteRefused(amount ?? '0', typed, decimals) ? amount : readTyped(amount ?? '0', typed, decimals);
}

const LONG = 9;

const shownOf = (amount?: string) => (amount === undefined ? '' : toShown(amount));

/** A `PerpsFormInput` for a price or an amount. */
export const PerpsAmountInput = memo(function PerpsAmountInput({
  value,
  onChangeText,
  decimals,
  style,
  ...props
}: Props) {
  return (
    <PerpsFormInput
      placeholder="0"
      keyboardType="decimal-pad"
      returnKeyType="done"
      maxLength={100}
      {...props}
      value={shownOf(value)}
      preview={(typed) => shownOf(typeAmount(value, typed, decimals))}
      onChangeText={(typed) => takesEdit(value, typed, decimals) && onChangeText(typed)}
      isGrouped
      style={[fromEntry(value).length > LONG && { fontSize: 10 }, style]}
    />
  );
});
