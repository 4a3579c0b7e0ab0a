/*
 * Shows earlier searches as a row of chips that scrolls sideways, under a title and an optional
 * button that clears them. It holds no state: the list comes from the caller, and presses go back
 * to it through the callbacks.
 */
import { useTranslation } from 'packages/i18n';
import { Trash } from 'packages/icons';
import { Box, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';

type Props = {
  title: string;
  /** Codes of assets, the latest first. */
  searchHistory: string[];
  /** What a code is shown as. */
  labelOf?: (code: string) => string;
  /** Whether an asset can be chosen right now. */
  isOpen?: (code: string) => boolean;
  /**
   * Gets the code itself, not the label that `labelOf` makes of it.
   */
  onPress: (code: string) => void;
  /** Left out where nothing empties the list. */
  onPressClearHistory?: () => void;
  /**
   * Only for the clear button; each chip's test ID is derived from its code.
   */
  clearTestID?: string;
};

const asItIs = (code: string) => code;
/**
 * Without `isOpen` no chip is disabled.
 */
const always = () => true;

/** What was searched for before, to be chosen by one press. */
export function SearchHistorySection({
  title,
  searchHistory,
  labelOf = asItIs,
  isOpen = always,
  onPress,
  onPressClearHistory,
  clearTestID = 'btn-clear-history',
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Stands after the hooks, which React needs in the same order at each render. An empty history
  // takes the title and the clear button away too.
  if (searchHistory.length === 0) return null;
  // Codes serve as React keys, so the list must hold none twice. With `keyboardShouldPersistTaps`
  // set to `handled`, a press reaches its chip while the keyboard is up instead of merely closing
  // it. A chip that is not open stays visible at 0.6 opacity. The touch area is at least 44 high:
  // 32 plus a `hitSlop` of 6 above and below.
  return (
    <Box px="m" pb="m">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text color="inkTertiary" fontFamily="Inter-SemiBold">
          {title}
        </Text>
        {onPressClearHistory && (
          <IconButton
            variant="icon-20"
            accessibilityLabel={t('pro.receive.search_history.clear')}
            onPress={onPressClearHistory}
            testID={clearTestID}
          >
            <Trash width={20} height={20} color={colors.inkTertiary} />
          </IconButton>
        )}
      </Box>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: 8, paddingVertical: 8 }}
      >
        {searchHistory.map((code) => (
          <TouchableOpacity
            key={code}
            disabled={!isOpen(code)}
            opacity={isOpen(code) ? 1 : 0.6}
            borderWidth={1}
            borderColor="canvasOutline"
            borderRadius="s"
            px="s"
            minHeight={32}
            justifyContent="center"
            hitSlop={6}
            onPress={() => onPress(code)}
            testID={`btn-history-${code}`}
          >
            <Text fontFamily="Inter-SemiBold">{labelOf(code)}</Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </Box>
  );
}
