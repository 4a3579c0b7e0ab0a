/*
 * Fills the shared receive page with the address card of the network given in the route
 * parameters. Changing the way opens the network list for the same currency.
 */
import { getNetworkLabel, NetworkLogo } from 'modules/coins/public';
import { renameIDRT } from 'modules/pro/core/public';
import { ReceivePage } from 'modules/pro/shared/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { showReceiveNetworkList } from './ReceiveNetworkListBottomSheet';
import { WalletAddressCard } from './WalletAddressCard';

/** Receives a currency on one of its networks. */
export default function ReceiveAddressScreen() {
  const { t, route } = useCommonProps<'ReceiveAddressScreen'>();
  const { walletChild } = route.params;
  const { currencyGroup } = walletChild;
  // Only the title uses the renamed currency; the network list gets currencyGroup as it is. The
  // key makes another tokenSymbol mount a fresh card, so no state of the previous network's card
  // carries over.
  return (
    <ReceivePage
      title={t('pro.receive.tray.header', { token: renameIDRT(currencyGroup) })}
      way={{ icon: <NetworkLogo network={walletChild} />, title: getNetworkLabel(walletChild) }}
      onChangeWay={() => showReceiveNetworkList(currencyGroup)}
      testID="ReceiveAddressScreen"
    >
      <WalletAddressCard key={walletChild.tokenSymbol} walletChild={walletChild} />
    </ReceivePage>
  );
}
