/*
 * Draws four equal blocks of grey lines, each shaped like a day title with one trade below it, so
 * that little moves when the real list takes their place.
 */
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';

/**
 * The same alignment as the columns of a real trade: two to the left, the last to the right.
 */
const columns = ['flex-start', 'flex-start', 'flex-end'] as const;

const Day = () => (
  <Box mb="m">
    <Box alignItems="center">
      <PlaceholderLine width={30} />
    </Box>
    <Box flexDirection="row" justifyContent="space-between" mb="s" borderBottomWidth={1} borderColor="outline">
      <PlaceholderLine width={25} />
      <PlaceholderLine width={40} />
    </Box>
    <Box flexDirection="row">
      {columns.map((alignItems, column) => (
        <Box key={column} flex={1} alignItems={alignItems}>
          <PlaceholderLine width={50} />
          <PlaceholderLine width={75} />
        </Box>
      ))}
    </Box>
  </Box>
);

/** Stands for the days of a list of trades while it loads. */
export const TradingListPlaceholder = () => (
  <Placeholder>
    <Day />
    <Day />
    <Day />
    <Day />
  </Placeholder>
);
