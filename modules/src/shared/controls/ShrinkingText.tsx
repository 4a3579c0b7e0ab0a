import { Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';

// The variant's line height would leave a shrunken text hanging.
export const ShrinkingText = (props: TextProps) => (
  <Text numberOfLines={1} adjustsFontSizeToFit css={{ lineHeight: undefined }} {...props} />
);
