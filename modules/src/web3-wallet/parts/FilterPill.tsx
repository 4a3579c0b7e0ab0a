/*
 * Draws a rounded button around the caller's content, with an arrow at its end unless the caller
 * puts something else there.
 */
import { ChevronDown } from 'packages/icons/ChevronDown';
import { TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  /**
   * May be async, but its result is dropped, so the caller has to handle a failure.
   */
  onPress: () => unknown;
  testID: string;
  /** In place of the arrow. */
  end?: ReactNode;
  children: ReactNode;
};

/** Says what is chosen, and opens what changes it. */
export function FilterPill({ onPress, testID, end, children }: Props) {
  const { colors } = useTheme();
  // As wide as its content, and at most as wide as its parent. Only an undefined `end` brings the
  // arrow; null leaves that place empty.
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      flexShrink={1}
      gap="xs"
      minHeight={36}
      maxWidth="100%"
      px="s"
      borderWidth={1}
      borderColor="outline"
      borderRadius="full"
      hitSlop={4}
      onPress={() => void onPress()}
      testID={testID}
    >
      {children}
      {end === undefined ? <ChevronDown width={12} height={12} color={colors.inkSecondary} aria-hidden /> : end}
    </TouchableOpacity>
  );
}
