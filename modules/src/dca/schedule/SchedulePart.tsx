import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = { title: string; note?: string; children: ReactNode };

/** One choice of a schedule under its name, with what is to be said about it. */
export const SchedulePart = ({ title, note, children }: Props) => (
  <Box gap="xs">
    <Text variant="label12" color="inkTertiary">
      {title}
    </Text>
    {children}
    {note && (
      <Text variant="label12" color="inkTertiary">
        {note}
      </Text>
    )}
  </Box>
);
