/*
 * Shows a title that toggles the content below it, with the open state held here and not by the
 * parent.
 */
import { ChevronDown } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { type ReactNode, useState } from 'react';

type Props = {
  title: string;
  /**
   * Called on each render while the section is open and not at all while it is closed, so its
   * content unmounts on closing and loses its own state.
   */
  renderContent: () => ReactNode;
  /** Starts closed. */
  collapse?: boolean;
  testID?: string;
};

/** A section that opens and closes on its title. */
export function CollapsibleCard({ title, renderContent, collapse = false, testID }: Props) {
  const { colors } = useTheme();
  // `collapse` counts on the first render only; a later change of it moves nothing.
  const [isOpen, setIsOpen] = useState(!collapse);
  return (
    <Box testID={testID}>
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        minHeight={44}
        gap="s"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text variant="h3" flex={1}>
          {title}
        </Text>
        <Box style={{ transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }}>
          <ChevronDown color={colors.inkTertiary} aria-hidden />
        </Box>
      </TouchableOpacity>
      {isOpen && renderContent()}
    </Box>
  );
}
