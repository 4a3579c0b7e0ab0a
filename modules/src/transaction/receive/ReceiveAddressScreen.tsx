import { getNetworkLabel, NetworkLogo } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ReceivePage } from './ReceivePage';
import { WalletAddressCard } from './WalletAddressCard';

/** Receives a currency on one of its networks. */
export default function ReceiveAddressScreen() {
  const { walletChild } = useCommonProps<'ReceiveAddressScreen'>().route.params;
  return (
    <ReceivePage
      currencyGroup={walletChild.currencyGroup}
      way={{ icon: <NetworkLogo network={walletChild} />, title: getNetworkLabel(walletChild) }}
      testID="ReceiveAddressScreen"
    >
      {/* Anew for each network: nothing of the last one may stay, not for a moment. */}
      <WalletAddressCard key={walletChild.tokenSymbol} walletChild={walletChild} />
    </ReceivePage>
  );
}
