import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';

/** In the place of rows that are on their way: a label and its value each. */
export const LoadingRows = ({ count }: { count: number }) => (
  <Placeholder>
    {Array.from({ length: count }, (_, row) => (
      <Box key={row} flexDirection="row" justifyContent="space-between" my="xs" height={20} alignItems="center">
        <PlaceholderLine width={30} noMargin />
        <PlaceholderLine width={40} noMargin />
      </Box>
    ))}
  </Placeholder>
);
