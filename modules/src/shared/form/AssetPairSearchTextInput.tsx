/*
 * Renders one of two things: with `onPressButton` a plain button that only looks like a search
 * field, otherwise a real search bar with a cancel button beside it. The text belongs to the
 * caller, who gets each change through `onChangeText` and hands it back as `value`. Cancelling
 * does not empty the text by itself; it tells the caller and puts the keyboard away.
 */
import { useTranslation } from 'packages/i18n';
import { Search } from 'packages/icons/Search';
import { KeyboardOpenView } from 'packages/platform/keyboard';
import { Box, SearchBar, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import type { SearchBarProps } from 'packages/tessel-ui/fields/SearchBar';
import { createTestProps } from 'packages/utils/testProps';
import { Keyboard } from 'react-native';

/**
 * The button look uses only `testID` of these.
 */
type Props = Pick<SearchBarProps, 'autoFocus' | 'onFocus' | 'testID'> & {
  value?: string;
  onChangeText?: (text: string) => void;
  placeholderText: string;
  /** Makes it a button that looks like the field of the page which it opens. */
  onPressButton?: () => void;
  /**
   * Hears true on focus and false on blur, without the event.
   */
  onFocusChange?: (isFocused: boolean) => void;
  /** Shows it while somebody types. */
  showCancelButton?: boolean;
  /**
   * Wins over `showCancelButton`, even when that is false.
   */
  alwaysShowCancelButton?: boolean;
  onPressCancel?: () => void;
  /**
   * Spread after the margins in both looks, so it can replace them.
   */
  containerProps?: BoxProps;
};

/** Searches a list of coins or markets. */
export function AssetPairSearchTextInput({
  value = '',
  onChangeText = () => {},
  placeholderText,
  onPressButton,
  onFocusChange,
  showCancelButton = true,
  alwaysShowCancelButton = false,
  onPressCancel,
  containerProps,
  onFocus,
  ...field
}: Props) {
  // Both hooks stand before the early return, so that their order holds when `onPressButton` comes
  // or goes.
  const { t } = useTranslation();
  const { colors } = useTheme();
  if (onPressButton) {
    return (
      <Box mx="m" mt="xs" {...containerProps}>
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          bg="canvasSecondary"
          borderRadius="s"
          minHeight={40}
          p="xs"
          hitSlop={2}
          onPress={onPressButton}
          testID={field.testID}
        >
          <Search width={20} height={20} color={colors.inkTertiary} />
          <Text color="inkTertiary" mx="s" flexShrink={1}>
            {placeholderText}
          </Text>
        </TouchableOpacity>
      </Box>
    );
  }

  const cancel = (
    <TouchableOpacity
      ml="m"
      hitSlop={12}
      onPress={() => {
        // The caller hears of it first, while the keyboard has not yet been told to close.
        onPressCancel?.();
        Keyboard.dismiss();
      }}
      {...createTestProps('btn-cancel')}
    >
      <Text color="productPrimary" fontFamily="Inter-Medium">
        {t('pro.market.search.cancel.button_text')}
      </Text>
    </TouchableOpacity>
  );
  return (
    <Box flexDirection="row" alignItems="center" mx="m" mt="xs" {...containerProps}>
      <Box flex={1}>
        <SearchBar
          {...field}
          value={value}
          onChangeText={onChangeText}
          placeholder={placeholderText}
          onFocus={(event) => {
            // `onFocus` was taken out of `field`, so this one handler has to serve both listeners.
            onFocusChange?.(true);
            onFocus?.(event);
          }}
          onBlur={() => onFocusChange?.(false)}
        />
      </Box>
      {alwaysShowCancelButton ? cancel : showCancelButton && <KeyboardOpenView>{cancel}</KeyboardOpenView>}
    </Box>
  );
}
