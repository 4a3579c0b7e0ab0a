/*
 * Makes one pressable row of overlapping network logos, a count of the networks not drawn, a line
 * of text and, if shouldShowNewBadge agrees for at least one listing date, a badge. When no
 * network has a logo, the row is left out.
 */
import { NetworkLogo, type WalletChild } from 'modules/coins/public';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { NewBadge, shouldShowNewBadge } from '../details/NewBadge';

const MOST_LOGOS = 6;

type Props = { wallets: WalletChild[]; entryText: string; onPress: () => void };

/** The networks at a glance, and the way to what there is to know about them. */
export function AvailableBlockchainEntryButton({ wallets, entryText, onPress }: Props) {
  // Up to six networks may show all their logos; beyond that one place goes to the count. Seven
  // networks with logos give five logos and +2.
  const shown = wallets.filter(({ logo }) => logo).slice(0, wallets.length > MOST_LOGOS ? MOST_LOGOS - 1 : MOST_LOGOS);
  // Counted from all wallets, so one without a logo is in the number too: four wallets, one of
  // them without, show three logos and +1.
  const more = wallets.length - shown.length;
  if (!shown.length) return null;
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={44}
      px="m"
      onPress={onPress}
      testID="btn-check-networks"
    >
      <Box flexDirection="row">
        {shown.map((network, place) => (
          <Box key={network.tokenSymbol} ml={place ? -4 : 'none'} borderRadius="full" bg="canvasSecondary">
            <NetworkLogo network={network} />
          </Box>
        ))}
        {more > 0 && (
          <Box ml={-4} px="xxs" height={24} justifyContent="center" borderRadius="full" bg="canvasSecondary">
            <Text variant="label12" color="inkSecondary">
              {`+${more}`}
            </Text>
          </Box>
        )}
      </Box>
      <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary" flexShrink={1}>
        {entryText}
      </Text>
      {wallets.some(({ listingDate }) => shouldShowNewBadge(listingDate)) && <NewBadge />}
    </TouchableOpacity>
  );
}
