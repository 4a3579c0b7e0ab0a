import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  image?: ReactNode;
  title: string;
  /** What stands out between the title and the text. */
  detail?: ReactNode;
  text?: string;
  /** The buttons. */
  children: ReactNode;
};

/** The content of a bottom sheet that tells one thing and asks what to do about it. */
export const SheetMessage = ({ image, title, detail, text, children }: Props) => (
  <Box px="m" pb="m">
    {image && (
      <Box alignItems="center" mb="m">
        {image}
      </Box>
    )}
    <Text variant="h3" textAlign="center" accessibilityRole="header">
      {title}
    </Text>
    {detail}
    {text && (
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs">
        {text}
      </Text>
    )}
    <Box mt="xl" gap="xs">
      {children}
    </Box>
  </Box>
);
