/*
 * Works out which token the route means, then shows the wallet's address for the chain type of
 * that token and, unless hideRetailTopUp is set, the way in from the exchange. Address, warning
 * and title all hang on this one token, so they cannot name different networks. Without a token
 * the card is not rendered at all, and Section has its loading and empty content for that place.
 */
import { K_APP_ANNOUNCEMENT_W3W_RECEIVE_ADDRESS_SCREEN } from 'modules/announcements/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { Box, Text } from 'packages/tessel-ui';
import { AddressPage } from './AddressPage';
import { ReceiveAddressCard } from './ReceiveAddressCard';
import { ReceiveFromRetailSection } from './ReceiveFromRetailSection';
import { useFindTokenDetail } from './useFindTokenDetail';

/** Where a token comes in. Without its network there is no address: a wrong one would lose the money. */
export default function W3WReceiveAddressScreen() {
  const { t, route } = useCommonProps<'W3WReceiveAddressScreen'>();
  const { tokenId, token: given, hideRetailTopUp } = route.params;
  const found = useFindTokenDetail(tokenId);
  // A token handed over by the route wins over the one looked up, so it may be one that the lookup
  // does not find. Just data is replaced: the other fields are still those of the lookup.
  const state = given ? { ...found, data: given } : found;
  // Undefined until the token is known. The title then gets an empty name, and trim takes off the
  // blank it may leave at the end.
  const network = state.data?.blockchain.name;
  return (
    <AddressPage
      title={t('web3.receive_from_network.address.header', { network: network ?? '' }).trim()}
      placement={K_APP_ANNOUNCEMENT_W3W_RECEIVE_ADDRESS_SCREEN}
      network={network}
    >
      <Section
        of={state}
        loading={
          <Box alignItems="center" py="xxl">
            <LoadingCircle />
          </Box>
        }
        empty={<EmptyState title={t('web3.receive.unknown_token.title')} text={t('web3.receive.unknown_token.desc')} />}
      >
        {(token) =>
          token && (
            <>
              <Text variant="label16" fontFamily="Inter-SemiBold" mb="s" accessibilityRole="header">
                {t('web3.receive.address.title')}
              </Text>
              <ReceiveAddressCard
                chainType={token.blockchain.chain_type}
                warning={{
                  key: 'web3.receive_from_network.address.notice',
                  values: { network: token.blockchain.name },
                }}
              />
              {!hideRetailTopUp && <ReceiveFromRetailSection token={token} />}
            </>
          )
        }
      </Section>
    </AddressPage>
  );
}
