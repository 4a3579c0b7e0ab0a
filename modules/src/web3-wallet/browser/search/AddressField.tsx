/*
 * A text field for the search page, with a globe before it. The parent holds the text and decides
 * what a submit means; the field itself only looks after its focus. Text that is already there
 * gets selected on focus, so typing replaces it.
 */
import { useTranslation } from 'packages/i18n';
import { Globe } from 'packages/icons';
import { Box, useTheme } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { type ComponentRef, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** The keyboard rises once the page has come. */
const FOCUS_MS = 100;

/**
 * The field shows just what value says, so onChangeText has to lead to a new value or the typing
 * is lost.
 */
type Props = { value: string; onChangeText: (text: string) => void; onSubmit: () => void };

/** Takes an address, or words to search for. */
export function AddressField({ value, onChangeText, onSubmit }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_MS);
    // If the field goes away within the delay, the timer must not fire for it any more.
    return () => clearTimeout(timer);
  }, []);
  return (
    <Box
      flex={1}
      flexDirection="row"
      alignItems="center"
      gap="xs"
      height={40}
      px="s"
      bg="canvasSecondary"
      borderRadius="s"
    >
      <Globe width={20} height={20} color={colors.inkTertiary} />
      <Box flex={1}>
        <BareInput
          ref={field}
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
          placeholder={t('web3.browser.search.prompt')}
          accessibilityLabel={t('web3.browser.search.prompt')}
          keyboardType="web-search"
          returnKeyType="go"
          // The exchange may not answer: then the same key asks again.
          blurOnSubmit={false}
          autoCapitalize="none"
          autoCorrect={false}
          selectTextOnFocus
          style={{ height: 40 }}
          testID="input-address"
        />
      </Box>
    </Box>
  );
}
