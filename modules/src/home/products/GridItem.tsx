/*
 * Draws one cell of the product grid: an icon in a rounded square, a label of up to two lines and
 * perhaps a badge over the top. The cell has no state and leaves the press to its parent.
 */
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/**
 * The colours go straight into the style, so they must be real colours and not names from the
 * theme.
 */
export type Badge = { text: string; bgColor: string; color: string };

type Props = {
  label: string;
  icon: ReactNode;
  badge?: Badge;
  onPress: () => void;
  /**
   * Only for a cell that opens something; left out, the cell makes no claim of being expandable.
   */
  isOpen?: boolean;
  testID?: string;
};

/** A way into a product. Four stand in a row. */
export const GridItem = ({ label, icon, badge, onPress, isOpen, testID }: Props) => (
  <TouchableOpacity
    width="25%"
    alignItems="center"
    gap="xs"
    px="xxxs"
    py="xs"
    onPress={onPress}
    aria-expanded={isOpen}
    testID={testID}
  >
    <Box width={44} height={44} borderRadius="m" bg="canvasSecondary" alignItems="center" justifyContent="center">
      {icon}
    </Box>
    <Text variant="label12" textAlign="center" numberOfLines={2}>
      {label}
    </Text>
    {badge && (
      <Box position="absolute" top={0} px="xxs" py={2} borderRadius="xxs" style={{ backgroundColor: badge.bgColor }}>
        <Text variant="label10" fontFamily="Inter-SemiBold" numberOfLines={1} style={{ color: badge.color }}>
          {badge.text}
        </Text>
      </Box>
    )}
  </TouchableOpacity>
);
