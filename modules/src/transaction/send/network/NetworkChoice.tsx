/*
 * Shows one network as a radio row with its logo, label and state. The row decides nothing about
 * the choice: its parent says whether the network is open, valid and chosen, and takes the press.
 * A network that is closed or doesn't have the address stays in sight, faded and off, with the
 * reason as its description.
 */
import { getNetworkLabel, getTokenNameFromWalletChild, NetworkLogo, type WalletChild } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Cell } from 'packages/tessel-ui';
import { RadioMark } from 'packages/tessel-ui/selection/RadioMark';

type Props = {
  network: WalletChild;
  /** The exchange sends on it right now. */
  isOpen: boolean;
  /** The address exists there. */
  isValid: boolean;
  isChosen: boolean;
  onPress: () => void;
};

export function NetworkChoice({ network, isOpen, isValid, isChosen, onPress }: Props) {
  const { t } = useTranslation();
  const named = { blockchain_name: network.blockchainName, tokenSymbol: getTokenNameFromWalletChild(network) };
  // Being closed comes first: with isOpen and isValid both false the text is 'Maintenance', and
  // the address isn't mentioned.
  const description = !isOpen
    ? 'Maintenance'
    : t(isValid ? 'send.chooseblockchain.desc' : 'send.chooseblockchain.other_address', named);
  const isOff = !isOpen || !isValid;
  return (
    <Cell
      icon={<NetworkLogo network={network} />}
      title={getNetworkLabel(network)}
      description={description}
      descriptionStyle={{ numberOfLines: undefined }}
      value={<RadioMark chosen={isChosen} />}
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen, disabled: isOff }}
      disabled={isOff}
      opacity={isOff ? 0.6 : 1}
      onPress={onPress}
      testIDProps={{ cell: `btn-network-${network.tokenSymbol}` }}
    />
  );
}
