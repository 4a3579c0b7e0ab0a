import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

export const DIM = 'rgba(0, 0, 0, 0.7)';

type Props = {
  title?: string;
  width: number;
  height: number;
  /** Lies on the window in place of its frame. */
  children?: ReactNode;
};

/** The outline of what belongs into a window. */
export const DashedFrame = () => (
  <Box flex={1} borderRadius="xxs" borderWidth={3} borderStyle="dashed" borderColor="staticLight" />
);

export const MaskTitle = ({ title }: { title?: string }) =>
  title ? (
    <Text variant="h3" color="staticLight" textAlign="center" maxFontSizeMultiplier={1.5}>
      {title}
    </Text>
  ) : null;

/** Darkens the live picture but for a window in its middle. */
export const Window = ({ title, width, height, children = <DashedFrame /> }: Props) => (
  <Box flex={1}>
    <Box flex={1} alignItems="center" justifyContent="center" px="xxxl" style={{ backgroundColor: DIM }}>
      <MaskTitle title={title} />
    </Box>
    <Box flexDirection="row" height={height}>
      <Box flex={1} style={{ backgroundColor: DIM }} />
      <Box width={width}>{children}</Box>
      <Box flex={1} style={{ backgroundColor: DIM }} />
    </Box>
    <Box flex={1} style={{ backgroundColor: DIM }} />
  </Box>
);
