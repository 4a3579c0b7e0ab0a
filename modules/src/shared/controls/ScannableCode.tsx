import { Placeholder } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';
import QRCode from 'react-native-qrcode-svg';

/**
 * A picture of a text for other people's cameras: dark on white with a white edge in every theme, or many can't read it.
 * Nothing is drawn before there is a text.
 */
export function ScannableCode({ value, size }: { value: string | undefined; size: number }) {
  const edge = Math.round(size / 10);
  const frame = { width: size, height: size, borderRadius: 's' } as const;
  return value ? (
    <Box {...frame} p={edge} bg="staticLight">
      <QRCode value={value} size={size - 2 * edge} />
    </Box>
  ) : (
    <Placeholder>
      <Box {...frame} bg="canvasSecondary" />
    </Placeholder>
  );
}
