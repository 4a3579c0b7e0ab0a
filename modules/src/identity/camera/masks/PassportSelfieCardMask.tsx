/*
 * Builds a dark overlay from rows of dimmed boxes that leave two openings. The face sits near the
 * right edge and the passport near the left, each kept off its edge by the margin, and the
 * flexible boxes take up what is left.
 */
import { Box } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useWindowDimensions } from 'react-native';
import { FaceOutline } from './faces';
import { DashedFrame, MaskTitle } from './Window';

const MARGIN = 25;
const DIM = 'rgba(0, 0, 0, 0.6)';
const dim = { backgroundColor: DIM };

/** A window for the face, and one below for the passport that is held beside it. */
export function PassportSelfieCardMask({ title }: { title?: string }) {
  const { height } = useWindowDimensions();
  const width = useColumnWidth();
  // The smallest limit wins. On 360 by 800 the face is 144 wide and 180 high, and the passport 200
  // wide and about 167 high.
  const face = Math.min(300, 0.4 * width, 0.2 * height);
  const passport = Math.min(200, 0.6 * width, 0.4 * height);
  return (
    <Box flex={1}>
      <Box flex={1} alignItems="center" justifyContent="flex-end" px="xxxl" pb="m" style={dim}>
        <MaskTitle title={title} />
      </Box>
      <Box flexDirection="row" height={1.25 * face}>
        <Box flex={1} style={dim} />
        <Box width={face}>
          <FaceOutline dim={DIM} />
        </Box>
        <Box width={MARGIN} style={dim} />
      </Box>
      <Box flexDirection="row" height={passport / 1.2}>
        <Box width={MARGIN} style={dim} />
        <Box width={passport}>
          <DashedFrame />
        </Box>
        <Box flex={1} style={dim} />
      </Box>
      <Box flex={1} style={dim} />
    </Box>
  );
}
