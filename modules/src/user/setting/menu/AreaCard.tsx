/*
 * Lays out a pressable card with the variant's icon beside a title and a line of text. It keeps no
 * state and knows no destination: the caller decides through `onPress` where it leads.
 */
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { DovraInitialIcon } from 'packages/icons/DovraInitialIcon';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  variant: 'pro' | 'retail';
  title: string;
  text: string;
  /**
   * Stands next to the title and wraps below it when the row is too narrow.
   */
  badge?: ReactNode;
  onPress: () => void;
  testID: string;
};

/** The way to another area of the app. */
export const AreaCard = ({ variant, title, text, badge, onPress, testID }: Props) => (
  <TouchableCard onPress={onPress} m="none" borderWidth={1} borderColor="canvasOutline" testID={testID}>
    <Box borderRadius="xxs" borderWidth={1} borderColor="canvasOutline">
      <DovraInitialIcon variant={variant} aria-hidden />
    </Box>
    <Box flex={1} ml="s">
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="xs">
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {title}
        </Text>
        {badge}
      </Box>
      <Text variant="label12" color="inkTertiary" mt={2}>
        {text}
      </Text>
    </Box>
  </TouchableCard>
);
