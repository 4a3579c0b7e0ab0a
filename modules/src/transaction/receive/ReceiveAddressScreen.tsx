import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { getNetworkLabel, getTokenNameFromWalletChild, NetworkLogo } from 'modules/wallet/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useGroupQuery } from 'packages/network';
import { useNavigationHeader } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';
import { WalletAddressCard } from './WalletAddressCard';
import { WayRow } from './WayRow';

/** Receives a currency on one of its networks. */
export default function ReceiveAddressScreen() {
  const { t, route } = useCommonProps<'ReceiveAddressScreen'>();
  const { walletChild } = route.params;
  const { isRefresh, refetchAll } = useGroupQuery();
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('pro.receive.tray.header', { token: getTokenNameFromWalletChild(walletChild) }),
  });
  return (
    <ScreenContainer safeAreaTop={false} testID="ReceiveAddressScreen">
      <ScrollView
        contentContainerStyle={{ paddingBottom: 24 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={() => void refetchAll()} />}
      >
        <WayRow
          icon={<NetworkLogo network={walletChild} />}
          title={getNetworkLabel(walletChild)}
          currencyGroup={walletChild.currencyGroup}
        />
        {/* Anew for each network: nothing of the last one may stay, not for a moment. */}
        <WalletAddressCard key={walletChild.tokenSymbol} walletChild={walletChild} />
      </ScrollView>
    </ScreenContainer>
  );
}
