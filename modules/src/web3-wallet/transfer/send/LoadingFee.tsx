import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';

/** In the place of the speeds, as long as nobody knows what they cost. */
export const LoadingFee = () => (
  <Box px="m" py="s">
    <Placeholder>
      <PlaceholderLine width={40} />
      <PlaceholderLine height={48} />
      <PlaceholderLine height={48} />
      <PlaceholderLine height={48} />
    </Placeholder>
  </Box>
);
