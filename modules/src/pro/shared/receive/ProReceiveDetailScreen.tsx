/*
 * Shows where an asset comes in: an address on one network, or the customer's username. The
 * route's params hold the choice, and `changeWay` only rewrites them; the heading and the body
 * both follow from that. With neither a network nor the username chosen, the page asks for a
 * network and its body stays empty.
 */
import { useNavigation } from '@react-navigation/native';
import { useMarketRules } from 'modules/pro/core/live/public';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { isIndonesianRupiah, renameIDRT } from 'modules/pro/core/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { DovraIcon, Globe } from 'packages/icons';
import { Box } from 'packages/tessel-ui';
import { readDecimalText } from 'packages/utils/readAmount';
import { chooseNetwork } from './ChooseNetworkBottomSheet';
import { DepositAddress } from './DepositAddress';
import { useQueryProDepositAddress, useQueryProFiatWithdrawalFee } from './proWallet';
import { ReceiveAddressDetailContent } from './ReceiveAddressDetailContent';
import { ReceiveByUsername } from './ReceiveByUsername';
import { ReceivePage } from './ReceivePage';
import { ReceiveWalletSection } from './ReceiveWalletSection';
import { ReceiveIDRTWarningBox, ReceiveWarningBox } from './warnings';

/**
 * The same for every asset and network; it doesn't come from the exchange.
 */
const CONFIRMATIONS = 1;

/** Receives an asset into the Pro wallet: on one of its networks, or from others on Dovra. */
export default function ProReceiveDetailScreen() {
  const { colors, route, t } = useCommonProps<'ProReceiveDetailScreen'>();
  const { symbol, network, isDovraUsername = false } = route.params;
  useMarketRules();
  const navigation = useNavigation();
  const icon = { width: 24, height: 24 };
  // The username goes before a network if both are set, here as in the body below.
  const way = isDovraUsername
    ? { icon: <DovraIcon {...icon} />, title: t('pro.receive.tray.section.my_username.label') }
    : network
      ? { icon: <ProAssetLogo assetType="network" symbol={network} {...icon} />, title: network }
      : {
          icon: <Globe {...icon} color={colors.inkPrimary} />,
          title: t('pro.receive.address.choose_network.label'),
        };
  const changeWay = () =>
    chooseNetwork({
      symbol,
      transactionType: 'receive',
      // `setParams` merges into the params that are there, so each choice also has to undo the
      // other. Without `isDovraUsername: false` the page would stay on the username after a
      // network was chosen.
      onNetwork: (chosen) => navigation.setParams({ network: chosen, isDovraUsername: false }),
      onUsername: () => navigation.setParams({ network: undefined, isDovraUsername: true }),
    });
  return (
    <ReceivePage
      title={t('pro.receive.tray.title', { token: renameIDRT(symbol) })}
      way={way}
      onChangeWay={changeWay}
      wayTestID={`btn-choose-asset-${network ?? ''}`}
    >
      {isDovraUsername && <ReceiveByUsername />}
      {/* Anew for each network: nothing of the last one may stay, not for a moment. */}
      {!isDovraUsername && network && <OnNetwork key={network} symbol={symbol} network={network} />}
    </ReceivePage>
  );
}

function OnNetwork({ symbol, network }: { symbol: string; network: string }) {
  // `null` in its data makes `DepositAddress` show what the customer has to do first, and none of
  // the children below.
  const address = useQueryProDepositAddress({ asset: symbol, network });
  const { data: fees } = useQueryProFiatWithdrawalFee();
  // Only rupiah has this fee. A fee of "0.5" brings the box that names it; "0", a fee that can't
  // be read or one that hasn't arrived brings the general warning, so there is a warning in any
  // case.
  const fee = isIndonesianRupiah(symbol) ? fees?.idrt_fee_percentage : undefined;
  return (
    <DepositAddress of={address} token={renameIDRT(symbol)} addressTestID="lbl-full-contract">
      {() => (
        <>
          <Box borderTopWidth={1} borderBottomWidth={1} borderColor="outline" p="m" mb="m">
            <ReceiveWalletSection />
          </Box>
          <Box gap="m">
            {fee && readDecimalText(fee)?.gt(0) ? <ReceiveIDRTWarningBox fee={fee} /> : <ReceiveWarningBox />}
            <ReceiveAddressDetailContent minConfirmation={CONFIRMATIONS} />
          </Box>
        </>
      )}
    </DepositAddress>
  );
}
