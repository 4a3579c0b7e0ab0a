import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';

/** In the place of offers that are on their way. */
export const OrderBookLoader = ({ rows, height }: { rows: number; height: number }) => (
  <Placeholder>
    {Array.from({ length: rows }, (_, row) => (
      <Box key={row} height={height} px="xxxs" justifyContent="center">
        <PlaceholderLine height={10} noMargin />
      </Box>
    ))}
  </Placeholder>
);
