import { Text } from 'packages/tessel-ui';
import type { ComponentProps } from 'react';
import { RetailTextInput } from '../form/RetailTextInput';
import { readTyped } from './entry';
import { toShown } from './entryForm';

type Props = Omit<ComponentProps<typeof RetailTextInput>, 'value' | 'onChange' | 'onChangeText' | 'LeftComponent'> & {
  /** "Rp", or a coin's. */
  currencySymbol: string;
  /** In entry form; nothing for a field that nobody has filled yet. */
  value?: string;
  onChange: (entry: string) => void;
  decimals?: number;
  /** How an edit is read where that depends on the amount: `typePrice`. */
  read?: (entry: string, typed: string) => string;
};

/** A framed field for an amount, whose figures group themselves while somebody types. */
export function AmountInput({
  currencySymbol,
  value,
  onChange,
  decimals,
  read = (entry, typed) => readTyped(entry, typed, decimals),
  ...props
}: Props) {
  const readText = (typed: string) => read(value ?? '0', typed);
  return (
    <RetailTextInput
      keyboardType="decimal-pad"
      placeholder="0"
      {...props}
      LeftComponent={
        <Text aria-hidden color="inkTertiary">
          {currencySymbol}
        </Text>
      }
      value={value === undefined ? '' : toShown(value, decimals)}
      isGrouped
      preview={(typed) => toShown(readText(typed), decimals)}
      onChangeText={(typed) => onChange(readText(typed))}
    />
  );
}
