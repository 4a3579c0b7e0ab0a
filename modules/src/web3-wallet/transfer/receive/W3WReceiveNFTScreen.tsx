/*
 * Shows the wallet's address for NFTs on the network that the route names. Chain type and name
 * both come with the route, so no token has to be looked up before the card can be drawn.
 */
import { K_APP_ANNOUNCEMENT_W3W_RECEIVE_NFT_SCREEN } from 'modules/announcements/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Text } from 'packages/tessel-ui';
import { AddressPage } from './AddressPage';
import { ReceiveAddressCard } from './ReceiveAddressCard';

/** Where NFTs of one network come in. */
export default function W3WReceiveNFTScreen() {
  const { t, route } = useCommonProps<'W3WReceiveNFTScreen'>();
  // The address hangs on the chain type alone; the name is for subtitle, announcements and
  // warning, which get an empty string where it is left out.
  const { blockchainChainType, blockchainName = '' } = route.params;
  return (
    <AddressPage
      title={t('web3.receive.nft.header')}
      subtitle={t('web3.receive.address.desc', { blockchain_name: blockchainName })}
      placement={K_APP_ANNOUNCEMENT_W3W_RECEIVE_NFT_SCREEN}
      network={blockchainName}
    >
      <Text variant="label16" fontFamily="Inter-SemiBold" mb="s" accessibilityRole="header">
        {t('web3.receive.address.title')}
      </Text>
      <ReceiveAddressCard
        chainType={blockchainChainType}
        warning={{ key: 'web3.receive.nft.notice', values: { blockchain_name: blockchainName } }}
      />
    </AddressPage>
  );
}
