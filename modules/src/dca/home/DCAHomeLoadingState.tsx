import { Placeholder, PlaceholderLine, PlaceholderMedia } from 'packages/components/loaders';
import { Box } from 'packages/tessel-ui';

/**
 * Defined outside the component so that its identity stays the same between renders and React
 * needn't remount it.
 */
const Logo = () => <PlaceholderMedia isRound style={{ marginRight: 12 }} />;

/** In the place of plan cards that are on their way. */
export const DCAHomeLoadingState = () =>
  Array.from({ length: 6 }, (_, card) => (
    <Box key={card} borderWidth={0.5} borderColor="outline" borderRadius="s" px="m" py="s" mx="m" mb="s">
      <Placeholder Left={Logo} style={{ alignItems: 'center' }}>
        <PlaceholderLine width={30} height={15} />
        <PlaceholderLine width={60} height={25} />
        <PlaceholderLine width={90} height={15} noMargin />
      </Placeholder>
    </Box>
  ));
