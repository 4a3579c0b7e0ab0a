import { useQueryScreenerBlockchains, type W3WNetworkChoice } from 'modules/web3-wallet/core/public';
import { chooseNetwork, FilterPill, NetworkName } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';
import { networkEvents } from './events';

type Props = {
  /** Undefined until there is a choice: the first network is chosen as soon as they are known. */
  chosen?: W3WNetworkChoice;
  onChoose: (network: W3WNetworkChoice) => void;
  page: keyof typeof networkEvents;
  /** Offers all of them as the first choice. */
  hasAll?: boolean;
};

/** The network whose tokens are shown, and the way to another one. */
export function ScreenerNetworkSelector({ chosen, onChoose, page, hasAll }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { data: networks } = useQueryScreenerBlockchains();
  const choose = (network: W3WNetworkChoice) => {
    onChoose(network);
    logEvent(networkEvents[page].chosen, { blockchainId: network.id, blockchainName: network.name });
  };
  const isMissing = !chosen && Boolean(networks?.length);
  const chooseFirst = useEffectEvent(() => choose(networks![0]!));
  useEffect(() => {
    if (!isMissing) return;
    // By then the page around it listens for the choice.
    const timer = setTimeout(() => chooseFirst());
    return () => clearTimeout(timer);
  }, [isMissing]);

  if (!chosen) return <Box height={36} />;
  const ask = async () => {
    Keyboard.dismiss();
    logEvent(networkEvents[page].opened);
    const network = await chooseNetwork({
      title: t('web3.network.bottom_sheet.title'),
      useNetworks: useQueryScreenerBlockchains,
      chosen,
      hasAll,
    });
    if (network && network.id !== chosen.id) choose(network);
  };
  return (
    <FilterPill onPress={ask} testID="btn-select-network">
      <NetworkName network={chosen} size={20} />
    </FilterPill>
  );
}
