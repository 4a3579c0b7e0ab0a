import { Placeholder, PlaceholderMedia } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';

/**
 * The width is also the React key of a line, so no two entries may share one. The height is handed
 * over as the block's size.
 */
const widths = [
  { width: 68, height: 18 },
  { width: 88, height: 12 },
];

/** In place of a history while it is read for the first time. */
export const HistoryListLoader = ({ rows = 3 }: { rows?: number }) =>
  Array.from({ length: rows }, (_, row) => (
    <Box key={row} px="m" py="s" gap="xxxs" borderBottomWidth={1} borderColor="borderSecondary">
      {widths.map((size) => (
        <Placeholder key={size.width}>
          <Box flexDirection="row" justifyContent="space-between">
            <PlaceholderMedia size={size.height} style={{ width: size.width }} />
            <PlaceholderMedia size={size.height} style={{ width: size.width }} />
          </Box>
        </Placeholder>
      ))}
    </Box>
  ));
