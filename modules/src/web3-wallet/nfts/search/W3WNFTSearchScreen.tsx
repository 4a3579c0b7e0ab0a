/*
 * Joins a search field, the network tags and the list of NFTs, and holds what has been typed and
 * chosen. The typed text goes to the field at once, but to the list only through `useSettled`, so
 * that the list needn't search at each letter. A chosen network reaches the list without that
 * wait. Where a press on an NFT leads is decided by the route's `isSend`.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { useSearchDebounceDuration, type W3WNft } from 'modules/web3-wallet/core/public';
import { ScreenContainer, SearchHeader } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useSettled } from 'packages/utils/useSettled';
import { useCallback, useState } from 'react';
import { W3WNFTList } from '../grid/W3WNFTList';
import { NetworkTags } from './NetworkTags';
import { NothingFound } from './NothingFound';

/** Finds an NFT of the wallet by its name, its collection or its network. */
export default function W3WNFTSearchScreen() {
  const { t } = useTranslation();
  // The route can be opened with no params at all, which counts as not sending.
  const isSend = useCommonProps<'W3WNFTSearchScreen'>().route.params?.isSend ?? false;
  const [search, setSearch] = useState('');
  const [network, setNetwork] = useState('');
  const keyword = useSettled(search, useSearchDebounceDuration('W3WNFTSearchScreen'));
  // Stays the same function until `isSend` changes, so typing doesn't hand the list a new one. The
  // recipient's page gets the whole NFT, the detail page only the two ids.
  const open = useCallback(
    (nft: W3WNft) =>
      void (isSend
        ? navigationService.navigate('W3WSelectRecipientScreen', { nft })
        : navigationService.navigate('W3WNFTDetailScreen', {
            collectionId: nft.collection.id,
            tokenId: nft.token_id,
          })),
    [isSend],
  );
  // `useGoBackOrHome` is a hook called within the JSX, so no early return may come before this
  // one: the order of hooks would change.
  return (
    <ScreenContainer safeAreaBottom={false}>
      <SearchHeader
        value={search}
        onChangeText={setSearch}
        placeholder={t('wallet.web3.nft.search_placeholder')}
        onPressCancel={useGoBackOrHome()}
      />
      <NetworkTags isNFT network={network} setNetwork={setNetwork} />
      <W3WNFTList
        keyword={keyword}
        blockchain={network}
        onItemPress={open}
        ListEmptyComponent={<NothingFound search={search} network={network} />}
      />
    </ScreenContainer>
  );
}
