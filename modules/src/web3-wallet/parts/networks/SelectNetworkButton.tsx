/*
 * A press on the pill puts the keyboard away, opens the sheet of chooseNetwork with the present
 * network marked, and hands the answer to onChange; the choice itself is held by the parent.
 */
import { useQueryBlockchains, type W3WNetworkChoice } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { memo } from 'react';
import { Keyboard } from 'react-native';
import { FilterPill } from '../FilterPill';
import { chooseNetwork, NetworkName } from './chooseNetwork';

type Props = {
  network: W3WNetworkChoice;
  onChange: (network: W3WNetworkChoice) => void;
  /** Only networks with NFTs. */
  isNFT?: boolean;
};

/**
 * Both wrappers stand outside the component, so their identity stays the same between renders; the
 * sheet calls the one that it gets as a hook.
 */
const useNFTBlockchains = () => useQueryBlockchains({ isNFTBlockchains: true });
const useAllBlockchains = () => useQueryBlockchains();

/** Says which network a list is narrowed to, and changes it. */
export const SelectNetworkButton = memo(function SelectNetworkButton({ network, onChange, isNFT = false }: Props) {
  const { t } = useTranslation();
  const choose = async () => {
    Keyboard.dismiss();
    const choice = await chooseNetwork({
      title: t('web3.add_token.select_network.bottom_sheet.title'),
      useNetworks: isNFT ? useNFTBlockchains : useAllBlockchains,
      chosen: network,
      hasAll: true,
    });
    // A sheet closed without a choice gives undefined, and the present network stays.
    if (choice) onChange(choice);
  };
  return (
    <FilterPill onPress={choose} testID="select-network-filter">
      <NetworkName network={network} size={16} />
    </FilterPill>
  );
});
