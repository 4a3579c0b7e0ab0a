import { getHeaderHeight } from 'packages/components/headerHeight';
import { changePicture, type Picture } from 'packages/platform/images';
import { Box } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DashedFrame, MaskTitle } from './Window';

/** Width to height of cards that fit into a purse. */
const CARD = 1.586;
const TITLE_HEIGHT = 50;

/** A card as large as the screen allows: the phone is turned for it, and the title with it. */
export function IdentityCardMask({ title }: { title?: string }) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const width = useColumnWidth();
  const length = height + top;
  const cardLength = Math.min(576, height - 210);
  const cardHeight = Math.min(cardLength / CARD, width - 100);
  return (
    <Box
      position="absolute"
      flexDirection="row"
      width={length}
      height={width}
      // Turned round its middle, it lies on the upright screen.
      style={{ left: (width - length) / 2, top: (length - width) / 2, transform: [{ rotate: '90deg' }] }}
    >
      <Box width={getHeaderHeight() + 8} bg="overlay" />
      <Box width={cardLength}>
        <Box height={TITLE_HEIGHT} alignItems="center" justifyContent="center" bg="overlay">
          <MaskTitle title={title} />
        </Box>
        <Box height={cardHeight}>
          <DashedFrame />
        </Box>
        <Box flex={1} bg="overlay" />
      </Box>
      <Box flex={1} bg="overlay" />
    </Box>
  );
}

/** A copy that the camera will not write over. */
IdentityCardMask.manipulatePicture = (picture: Picture) => changePicture(picture.uri);
