/*
 * A search field in a rounded bar, with a magnifier in front and a clear button behind while there
 * is text. It keeps no text itself: the owner passes value in and must store what onChangeText
 * reports. Clearing goes the same way, as a change to the empty string.
 */
import { useTranslation } from 'packages/i18n';
import { Cross } from 'packages/icons/Cross';
import { Search } from 'packages/icons/Search';
import { StyleSheet, type TextInputProps } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { useTheme } from '../theme/ThemeContext';
import { TouchableOpacity } from '../touchables/TouchableOpacity';
import { BareInput } from './BareInput';

export type SearchBarProps = TextInputProps & {
  value: string;
  onChangeText: (text: string) => void;
  onClear?: () => void;
  containerProps?: BoxProps;
};

/**
 * The placeholder also names the field for a screen reader, unless the remaining props bring a
 * label of their own.
 */
export function SearchBar({
  value,
  onChangeText,
  onClear,
  placeholder = 'Search',
  containerProps,
  style,
  ...props
}: SearchBarProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      bg="canvasSecondary"
      borderRadius="s"
      height={40}
      p="xs"
      {...containerProps}
    >
      <Search width={20} height={20} color={colors.inkTertiary} />
      <Box flex={1} mx="s">
        <BareInput
          accessibilityLabel={placeholder}
          inputMode="search"
          {...props}
          value={value}
          onChangeText={onChangeText}
          placeholder={placeholder}
          style={[styles.input, style]}
        />
      </Box>
      {value ? (
        <TouchableOpacity
          hitSlop={16}
          accessibilityLabel={t('field.clear.label')}
          testID="btn-clear"
          onPress={() => {
            // The owner hears of the empty text first, so whatever onClear does comes after the
            // change and is not undone by it.
            onChangeText('');
            onClear?.();
          }}
        >
          <Cross width={20} height={20} color={colors.inkTertiary} />
        </TouchableOpacity>
      ) : null}
    </Box>
  );
}

const styles = StyleSheet.create({
  input: {
    // As tall as the bar: a tap on its edge is meant for the field.
    height: 40,
    marginVertical: -8,
  },
});
