/*
 * Draws one row for each network of a currency, with a badge on recent listings and a maintenance
 * note where sending is switched off. Wallets and settings meet by the token's symbol.
 */
import { getNetworkLabel, NetworkLogo, useQueryWalletTokenSettings, type WalletChild } from 'modules/coins/public';
import { AlertFilled } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { NewBadge, shouldShowNewBadge } from './NewBadge';

/** The networks that a currency travels on, and which of them rest right now. */
export function TokenNetworkList({ wallets }: { wallets: WalletChild[] }) {
  const { colors } = useTheme();
  const { data: settings } = useQueryWalletTokenSettings();
  // A wallet without a blockchain name has no network to show and drops out. If none is left, the
  // empty array draws nothing.
  return wallets
    .filter(({ blockchainName }) => blockchainName)
    .map((network) => {
      // While the settings load, no row is marked. Once they are there, a token without an entry
      // counts as off, just like one whose sending is disabled.
      const isOff = settings && !settings.find(({ token }) => token === network.tokenSymbol)?.isSendBlockchainEnabled;
      return (
        <Box key={network.tokenSymbol} flexDirection="row" alignItems="center" gap="s" minHeight={56}>
          <NetworkLogo network={network} />
          <Box flex={1}>
            <Box flexDirection="row" alignItems="center" gap="xs">
              <Text variant="label14" color={isOff ? 'inkTertiary' : 'inkPrimary'}>
                {getNetworkLabel(network)}
              </Text>
              {shouldShowNewBadge(network.listingDate) && <NewBadge />}
            </Box>
            {isOff && (
              <Text variant="label12" color="inkTertiary">
                Maintenance
              </Text>
            )}
          </Box>
          {isOff && <AlertFilled width={16} height={16} color={colors.alertDanger} aria-hidden />}
        </Box>
      );
    });
}
