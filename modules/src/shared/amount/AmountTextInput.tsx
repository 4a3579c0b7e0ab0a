import { useFieldName } from 'packages/platform/fieldName';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { type ComponentRef, type Ref, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, useWindowDimensions } from 'react-native';
import { commonStyles } from '../screen/commonStyles';
import { amountFontSize } from './amountFontSize';

export type AmountTextInputProps = Omit<TextInputProps, 'onChange' | 'ref'> & {
  currencySymbol?: string;
  /** In display form. */
  value?: string;
  /** Takes the field's whole text after an edit; `readTyped` knows which amount is meant. */
  onChange: (text: string) => void;
  /** A raw colour. */
  color?: string;
  enableBorder?: boolean;
  ref?: Ref<ComponentRef<typeof TextInput>>;
};

const GAP = 12;
const CARET = 5;
const PAGE_MARGINS = 32;
const LARGEST_TEXT = 2;

/** A currency and an amount in large figures, always on one line and never cut. */
export function AmountTextInput({
  currencySymbol = '',
  value = '0',
  accessibilityLabel = currencySymbol,
  onChange,
  color: givenColor,
  enableBorder = true,
  style,
  ...props
}: AmountTextInputProps) {
  const { colors } = useTheme();
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width - PAGE_MARGINS);
  const name = useFieldName(accessibilityLabel);
  const [isFocused, setIsFocused] = useState(false);

  const color = givenColor ?? colors.inkPrimary;
  const room = (width - GAP - CARET) / Math.min(window.fontScale, LARGEST_TEXT);
  const fontSize = amountFontSize(currencySymbol, value, room);
  const figures = [styles.figures, { color, fontSize }];

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={GAP}
      alignSelf="stretch"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Text lineHeight={36} style={figures} {...name.words}>
        {currencySymbol}
      </Text>
      <Box
        flexDirection="row"
        alignItems="center"
        pb="xxs"
        mb={-7}
        style={[enableBorder && commonStyles.bwbs, { borderColor: color }]}
      >
        {/* An input does not grow with its text: this unseen copy makes room for it. */}
        <Text aria-hidden lineHeight={36} numberOfLines={1} style={[figures, styles.unseen]}>
          {value}
        </Text>
        <BareInput
          {...name.field}
          cursorColor={color}
          selectionColor={color}
          {...props}
          value={value}
          isGrouped
          onChangeText={onChange}
          onFocusChange={setIsFocused}
          style={[StyleSheet.absoluteFill, styles.input, figures, style]}
        />
        {/* The keypad types without the focus: its place is marked all the same. */}
        <Box width={2} height={fontSize} borderRadius="full" ml={3} style={!isFocused && { backgroundColor: color }} />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  figures: { fontFamily: 'NeueHaasGroteskDisplayPro', fontVariant: ['tabular-nums'] },
  unseen: { opacity: 0 },
  input: { paddingBottom: 6 },
});
