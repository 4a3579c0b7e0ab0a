/*
 * Dims the screen around a clear window with a dashed border, using plain boxes around a gap
 * instead of a cut-out shape.
 */
import { Box, Text } from 'packages/tessel-ui';
import { useWindowDimensions } from 'react-native';

const MARGIN = 25;
const dim = { backgroundColor: 'rgba(0, 0, 0, 0.7)' };

/** A tall window, for a page of a passport or for a face beside an identity card. */
export function PassportMask({ title }: { title?: string }) {
  // The window takes 60 % of the height and the strips above and below share the rest: of 800, it
  // gets 480 and each strip 160.
  const { height } = useWindowDimensions();
  return (
    <Box flex={1}>
      <Box flex={1} alignItems="center" justifyContent="center" px="xxxl" style={dim}>
        {title ? (
          <Text variant="h3" color="staticLight" textAlign="center" maxFontSizeMultiplier={1.5}>
            {title}
          </Text>
        ) : null}
      </Box>
      <Box flexDirection="row" height={0.6 * height}>
        <Box width={MARGIN} style={dim} />
        <Box flex={1} borderRadius="xxs" borderWidth={3} borderStyle="dashed" borderColor="staticLight" />
        <Box width={MARGIN} style={dim} />
      </Box>
      <Box flex={1} style={dim} />
    </Box>
  );
}
