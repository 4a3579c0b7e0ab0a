/*
 * Draws one network as a cell with its logo and label. The caller decides through isOff whether it
 * is in maintenance; that one flag adds the badge, fades the cell to 0.6 and disables the press,
 * so look and behaviour can't drift apart.
 */
import { getNetworkLabel, NetworkLogo, type WalletChild } from 'modules/coins/public';
import { MaintenanceBadge } from 'modules/pro/shared/public';
import { Box, Cell } from 'packages/tessel-ui';

type Props = { network: WalletChild; isOff: boolean; onPress: () => void };

/** A network to choose, unless it is in maintenance. */
export const NetworkRow = ({ network, isOff, onPress }: Props) => (
  <Cell
    variant="cell-24"
    icon={<NetworkLogo network={network} />}
    title={getNetworkLabel(network)}
    description={
      isOff && (
        <Box flexDirection="row">
          <MaintenanceBadge />
        </Box>
      )
    }
    decoration={{ variant: 'icon-button' }}
    disabled={isOff}
    opacity={isOff ? 0.6 : 1}
    onPress={onPress}
    testIDProps={{ cell: `btn-network-${network.tokenSymbol}` }}
  />
);
