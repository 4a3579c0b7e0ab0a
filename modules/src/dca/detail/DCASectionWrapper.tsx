import { LabelValue } from 'modules/shared/rows/LabelValue';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** Rows in a frame, under their title. */
export const DCASectionWrapper = ({
  title,
  testID,
  children,
}: {
  title: string;
  testID?: string;
  children: ReactNode;
}) => (
  <Box px="m" pb="l">
    <Text variant="label12" fontFamily="Inter-SemiBold" mb="xs" accessibilityRole="header" testID={testID}>
      {title}
    </Text>
    <Box borderWidth={1} borderColor="outline" borderRadius="s" px="s">
      {children}
    </Box>
  </Box>
);

/** One of the rows; the last one needs no line below. */
export const DCAInformationItem = ({ isLast, ...row }: { label: string; value: string; isLast?: boolean }) => (
  <Box borderBottomWidth={isLast ? 0 : 0.5} borderColor="outline">
    <LabelValue {...row} labelWidth={2} valueWidth={3} />
  </Box>
);
