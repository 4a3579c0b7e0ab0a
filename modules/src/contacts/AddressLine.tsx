/*
 * Puts a shortened address, an optional logo and the network into one row. A missing logo leaves
 * no element, while the network's text element stands there even without a name.
 */
import { Box, Text } from 'packages/tessel-ui';
import { truncateAddress } from 'packages/utils';
import type { ReactNode } from 'react';

type Props = { address: string; logo?: ReactNode; network?: string };

/** What of a saved address can't be changed. */
export const AddressLine = ({ address, logo, network }: Props) => (
  <Box flexDirection="row" alignItems="center" gap="xs">
    <Text variant="label12" color="inkSecondary" testID="lbl-address">
      {truncateAddress(address)}
    </Text>
    {logo}
    <Text variant="label12" color="inkSecondary" testID="lbl-token-type">
      {network}
    </Text>
  </Box>
);
