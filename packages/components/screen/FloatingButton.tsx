import { Box, Button } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';

interface FloatingButtonProps {
  text: string;
  Icon: IconComponent;
  onPress: () => void;
}

/** Floats above the end of a list and leads to what is new in it. */
export const FloatingButton = ({ text, Icon, onPress }: FloatingButtonProps) => (
  <Box
    position="absolute"
    bottom={16}
    left={0}
    right={0}
    minHeight={40}
    alignItems="center"
    justifyContent="center"
    px="xl"
    zIndex={2}
    pointerEvents="box-none"
  >
    <Button
      borderRadius="xl"
      height={40}
      Icon={Icon}
      iconToTextSpacing="xxs"
      textProps={{ variant: 'label14', fontFamily: 'Inter-SemiBold' }}
      onPress={onPress}
    >
      {text}
    </Button>
  </Box>
);
