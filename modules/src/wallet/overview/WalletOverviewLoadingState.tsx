/*
 * Lays out placeholders in three blocks and needs no props or data. The ring takes its size from
 * the pie chart's own constant, so a change there carries over here.
 */
import { Placeholder, PlaceholderLine, PlaceholderMedia } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';
import { RING_SIZE } from './WalletOverviewPieChart';

/** The portfolio before anything is known: its headline, the ring with its legend, and the first rows. */
export function WalletOverviewLoadingState() {
  // The placeholder lines are never reordered, so their index will do as key.
  return (
    <Box p="m" gap="xl" testID="wallet-overview-loading">
      <Placeholder>
        <PlaceholderLine width={30} height={16} />
        <PlaceholderLine width={60} height={36} noMargin />
      </Placeholder>
      <Placeholder Left={Ring}>
        {Array.from({ length: 5 }, (_, row) => (
          <PlaceholderLine key={row} height={20} />
        ))}
      </Placeholder>
      <Placeholder>
        {Array.from({ length: 5 }, (_, row) => (
          <PlaceholderLine key={row} height={24} style={{ marginBottom: 20 }} />
        ))}
      </Placeholder>
    </Box>
  );
}

/**
 * Left is given a component, not an element. Defined inside the render, it would be a new
 * component type each time, and React would mount the ring anew.
 */
const Ring = () => <PlaceholderMedia size={RING_SIZE} isRound style={{ marginRight: 16 }} />;
