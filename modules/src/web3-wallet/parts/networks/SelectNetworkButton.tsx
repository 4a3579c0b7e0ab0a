import { useQueryBlockchains, type W3WNetworkChoice } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { Keyboard } from 'react-native';
import { chooseNetwork, NetworkName } from './chooseNetwork';

type Props = {
  network: W3WNetworkChoice;
  onChange: (network: W3WNetworkChoice) => void;
  /** Only networks with NFTs. */
  isNFT?: boolean;
};

const useNFTBlockchains = () => useQueryBlockchains({ isNFTBlockchains: true });
const useAllBlockchains = () => useQueryBlockchains();

/** Says which network a list is narrowed to, and changes it. */
export function SelectNetworkButton({ network, onChange, isNFT = false }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const choose = async () => {
    Keyboard.dismiss();
    const choice = await chooseNetwork({
      title: t('web3.add_token.select_network.bottom_sheet.title'),
      useNetworks: isNFT ? useNFTBlockchains : useAllBlockchains,
      chosen: network,
      hasAll: true,
    });
    if (choice) onChange(choice);
  };
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      gap="xs"
      minHeight={36}
      maxWidth="100%"
      px="s"
      borderWidth={1}
      borderColor="outline"
      borderRadius="full"
      onPress={() => void choose()}
      testID="select-network-filter"
    >
      <NetworkName network={network} size={16} />
      <ChevronDown width={12} height={12} color={colors.inkSecondary} aria-hidden />
    </TouchableOpacity>
  );
}
