/*
 * Renders a row with a title and a total that shows or hides its children when pressed. The open
 * state lives in the row itself, so neighbours open and close independently.
 */
import { ChevronDown } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { type ReactNode, useState } from 'react';

/**
 * The total is ready-made text: it is shown as given, with no formatting here.
 */
type Props = {
  title: string;
  totalAmount: string;
  menuItemTestID?: string;
  totalAmountTestID: string;
  /** What the total is made of. */
  children: ReactNode;
};

/** A total that opens into its parts. */
export function ReferralCommissionDetailMenuItem({
  title,
  totalAmount,
  menuItemTestID,
  totalAmountTestID,
  children,
}: Props) {
  const { colors } = useTheme();
  // Closed on mount. Closing takes the children out of the tree, so state held inside them is
  // lost.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="xs"
        px="m"
        minHeight={48}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        testID={menuItemTestID}
      >
        <Text flex={1}>{title}</Text>
        <Text testID={totalAmountTestID}>{totalAmount}</Text>
        <Box style={{ transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }}>
          <ChevronDown width={20} height={20} color={colors.inkTertiary} aria-hidden />
        </Box>
      </TouchableOpacity>
      {isOpen && children}
    </>
  );
}
