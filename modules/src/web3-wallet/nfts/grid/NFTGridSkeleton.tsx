/*
 * Stands in for two rows of two NFTs, each a square picture with two lines. W3WNFTList shows it
 * for the first load and while more come.
 */
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';

/**
 * The height of the square follows from the cell's width through aspectRatio.
 */
const Cell = () => (
  <Box flex={1}>
    <Box width="100%" bg="canvasSecondary" borderRadius="s" style={{ aspectRatio: 1 }} />
    <Placeholder style={{ marginTop: 8 }}>
      <PlaceholderLine />
      <PlaceholderLine width={50} noMargin />
    </Placeholder>
  </Box>
);

/** In the place of NFTs that are on their way. */
export const NFTGridSkeleton = () => (
  <Box gap="m" px="m" py="xs">
    {[0, 1].map((row) => (
      <Box key={row} flexDirection="row" gap="m">
        <Cell />
        <Cell />
      </Box>
    ))}
  </Box>
);
