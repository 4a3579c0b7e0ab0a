import { Box } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { FaceOutline } from './faces';
import { DashedFrame, MaskTitle } from './Window';

/** Width to height of cards that fit into a purse. */
const CARD = 1.586;
const GAP = 16;
const DIM = 'rgba(0, 0, 0, 0.6)';
const dim = { backgroundColor: DIM };

type RowProps = { width: number; height: number /** Shares of the dark sides. */; left?: number; children: ReactNode };

const Row = ({ width, height, left = 1, children }: RowProps) => (
  <Box flexDirection="row" height={height}>
    <Box flex={left} style={dim} />
    <Box width={width}>{children}</Box>
    <Box flex={1} style={dim} />
  </Box>
);

/** A window for the face, and one below for the identity card that is held beside it. */
export function SelfieCardMask({ title }: { title?: string }) {
  const { height } = useWindowDimensions();
  const width = useColumnWidth();
  const face = Math.min(400, 0.5 * width, 0.3 * height);
  const card = Math.min(200, 0.5 * width, 0.3 * height);
  return (
    <Box flex={1}>
      <Box flex={1} alignItems="center" justifyContent="flex-end" px="m" pb="l" style={dim}>
        <MaskTitle title={title} />
      </Box>
      <Row width={face} height={1.25 * face}>
        <FaceOutline dim={DIM} />
      </Row>
      <Box height={GAP} style={dim} />
      <Row width={card} height={card / CARD} left={4}>
        <DashedFrame />
      </Row>
      <Box flex={1} style={dim} />
    </Box>
  );
}
