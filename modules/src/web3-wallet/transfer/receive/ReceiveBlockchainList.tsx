/*
 * Lists the networks with the wallet's address on each, and lets a row open the page with the code
 * or copy the address on the spot. Both go through useReceive, so the backup guard decides whether
 * they run. A row opens W3WReceiveAddressScreen by the id of the network's native token, from
 * which that page gets the chain type again. The notice above the rows keeps its closed state in
 * the key-value store and not in the component.
 */
import {
  K_STORAGE_WEB3_HAS_CLOSED_RECEIVE_NETWORK_NOTICE,
  K_TRACKING_DOVRA_WEB3_CLICK_COPY_ADDRESS,
  K_TRACKING_DOVRA_WEB3_CLICK_QR_CODE_ADDRESS,
  useQueryBlockchains,
  useW3WStore,
  type W3WBlockchain,
} from 'modules/web3-wallet/core/public';
import { TokenSection, W3WNetworkLogo } from 'modules/web3-wallet/parts/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons/Close';
import { Copy } from 'packages/icons/Copy';
import { ShowQR } from 'packages/icons/ShowQR';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { Box, IconButton, MarkedText, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useClipboard } from 'packages/utils';
import { useSyncExternalStore } from 'react';
import { useReceive } from './useReceive';

/** The wallet's address on each network. */
export function ReceiveBlockchainList() {
  // TokenSection gets the whole query and not just its rows, so what stands in for an empty list
  // has the state of the query at hand.
  const chains = useQueryBlockchains();
  return (
    <StyledFlatList
      data={chains.data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <BlockchainAddress chain={item} />}
      ListHeaderComponent={<ReceiveNetworkNotice />}
      ListEmptyComponent={<TokenSection of={chains} />}
    />
  );
}

function BlockchainAddress({ chain }: { chain: W3WBlockchain }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { save } = useClipboard();
  const receive = useReceive();
  const { id: blockchainId, name: blockchainName, chain_type, image_url, is_supports_nft, native_token } = chain;
  const about = { blockchainId, blockchainName };
  const address = useW3WStore(({ W3WID }) => W3WID.getWalletAddress(chain_type));
  // The page is opened by a token's id, so for a network without a native token nothing opens once
  // the guard has let the customer through. hideRetailTopUp leaves the exchange section out of
  // that page.
  const open = () =>
    receive(() => {
      if (native_token)
        void navigationService.navigate('W3WReceiveAddressScreen', { tokenId: native_token.id, hideRetailTopUp: true });
    });
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="s"
      px="m"
      py="m"
      borderBottomWidth={1}
      borderColor="outline"
      onPress={open}
      testID={`row-address-${blockchainName}`}
    >
      <W3WNetworkLogo imageUrl={image_url} size={32} />
      <Box flex={1} minWidth={0}>
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {t('web3.receive.address_by_network', { network: blockchainName })}
        </Text>
        <Text variant="label12" color="inkTertiary">
          {address || '-'}
        </Text>
        {is_supports_nft && (
          <Text variant="label12" color="inkSecondary" mt="xxxs">
            {t('web3.receive.nft_supported')}
          </Text>
        )}
      </Box>
      <IconButton
        onPress={() => {
          // Logged before the guard is asked, so the tap counts even if the customer is then
          // turned away. A tap on the row itself opens the same page without this event.
          logEvent(K_TRACKING_DOVRA_WEB3_CLICK_QR_CODE_ADDRESS, about);
          open();
        }}
        accessibilityLabel={t('web3.receive.show_code.label', { network: blockchainName })}
        testID="btn-show-qr-code"
      >
        <ShowQR />
      </IconButton>
      <IconButton
        onPress={() => {
          const description = t('web3.receive_by_network.topup.snackbar', { network: blockchainName });
          receive(() => void save(address, { type: 'success', description }));
          // Stands outside the callback given to receive, so it counts the tap and not a finished
          // copy.
          logEvent(K_TRACKING_DOVRA_WEB3_CLICK_COPY_ADDRESS, about);
        }}
        accessibilityLabel={t('web3.receive.copy_address_by_network.label', { network: blockchainName })}
        testID="btn-copy-contract-address"
      >
        <Copy />
      </IconButton>
    </TouchableOpacity>
  );
}

/**
 * A key that was never set leaves the notice up, as nothing but a stored true counts as closed.
 * React compares the results of this snapshot by identity: a boolean stays equal from call to
 * call, where a fresh object would make it render again and again.
 */
const isClosed = () => defaultKVStore.getBoolean(K_STORAGE_WEB3_HAS_CLOSED_RECEIVE_NETWORK_NOTICE) === true;

/** Stands there until it has been read. */
function ReceiveNetworkNotice() {
  const { t } = useTranslation();
  if (useSyncExternalStore(defaultKVStore.subscribe, isClosed)) return null;
  return (
    <Box flexDirection="row" alignItems="center" bg="subduedProduct" borderRadius="s" m="m" pl="s">
      <MarkedText variant="label12" flex={1} py="s" i18nKey="web3.receive.info_box" marks={['plain', 'strong']} />
      <IconButton
        onPress={() => defaultKVStore.set(K_STORAGE_WEB3_HAS_CLOSED_RECEIVE_NETWORK_NOTICE, true)}
        accessibilityLabel={t('snackbar.button.close')}
      >
        <Close width={16} height={16} />
      </IconButton>
    </Box>
  );
}
