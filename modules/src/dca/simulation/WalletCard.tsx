/*
 * Shows the chosen coin and opens the selection screen when it is pressed. The parent holds the
 * currency code, and the wallet catalogue only adds a name to it. A new choice comes back through
 * onChange, which goes to the screen as onSelect.
 */
import { useQueryWallets, WalletLogo } from 'modules/coins/public';
import { Placeholder, PlaceholderMedia } from 'packages/components/loaders/Placeholder';
import { ChevronDown } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { hasNoAnswer } from 'packages/network';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';

type Props = {
  /** A currency code. */
  value: string;
  onChange: (currencyGroup: string) => void;
};

/**
 * Shared by the placeholder and the card, so the frame stays the same when the catalogue arrives.
 */
const card = { borderWidth: 1, borderColor: 'canvasOutline', borderRadius: 's' } as const;

/** The coin that a recurring buy is tried out with. */
export function WalletCard({ value, onChange }: Props) {
  const wallets = useQueryWallets();
  // Without a catalogue, or an entry in it, the coin still has its code, and another can be chosen.
  const name = wallets.data?.find(({ currencyGroup }) => currencyGroup === value)?.name;
  // The placeholder shows only while there is no catalogue and hasNoAnswer is false. After that
  // the card is drawn even without data, with the code on the first line and no second line.
  if (!wallets.data && !hasNoAnswer(wallets)) {
    return (
      <Box {...card} p="s">
        <Placeholder>
          <PlaceholderMedia size={40} style={{ borderRadius: 8 }} />
        </Placeholder>
      </Box>
    );
  }
  return (
    <TouchableHighlight
      containerProps={card}
      flexDirection="row"
      alignItems="center"
      gap="s"
      p="s"
      borderRadius="s"
      onPress={() => void navigationService.navigate('DCATokenSelectionScreen', { onSelect: onChange })}
    >
      <WalletLogo wallet={{ currencyGroup: value }} width={40} height={40} />
      <Box flex={1}>
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {name ?? value}
        </Text>
        {name && (
          <Text variant="label12" color="inkTertiary">
            {value}
          </Text>
        )}
      </Box>
      <ChevronDown aria-hidden />
    </TouchableHighlight>
  );
}
