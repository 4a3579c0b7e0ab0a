import { toShown } from 'modules/shared/amount/entryForm';
import { useFieldName } from 'packages/platform/fieldName';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { type ComponentRef, memo, type ReactNode, type Ref, useState } from 'react';
import type { TextInput } from 'react-native';
import { K_AMOUNT_INPUT_MAX_LENGTH } from '../constants';
import { takesEdit } from './takesEdit';

type Props = {
  /** "Price (IDR)" */
  label: string;
  /** In entry form; nothing for a field that nobody has filled yet. */
  value?: string;
  /** Takes the field's whole text after an edit. */
  onChangeText: (typed: string) => void;
  /** As many as the amount may have. */
  decimals: number;
  right?: ReactNode;
  testID?: string;
  ref?: Ref<ComponentRef<typeof TextInput>>;
};

/** The field for a price or an amount in a trading form: its label stands inside, where little room is left. */
export const AmountField = memo(function AmountField({ label, value, onChangeText, decimals, right, ...props }: Props) {
  const { colors } = useTheme();
  const name = useFieldName(label);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      minHeight={48}
      pl="xs"
      borderWidth={1}
      borderRadius="xxs"
      style={{ borderColor: isFocused ? colors.productPrimary : colors.canvasOutline }}
    >
      <Box flex={1} py="xxxs">
        <Text variant="label10" color="inkTertiary" numberOfLines={1} {...name.words}>
          {label}
        </Text>
        <BareInput
          {...props}
          value={value === undefined ? '' : toShown(value)}
          onChangeText={(typed) => takesEdit(value, typed, decimals) && onChangeText(typed)}
          isGrouped
          onFocusChange={setIsFocused}
          {...name.field}
          keyboardType="decimal-pad"
          placeholder="0"
          maxLength={K_AMOUNT_INPUT_MAX_LENGTH}
          style={{ fontFamily: 'Inter-SemiBold', fontVariant: ['tabular-nums'], minHeight: 22 }}
        />
      </Box>
      {right}
    </Box>
  );
});
