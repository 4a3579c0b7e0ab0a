/*
 * Puts a search button and the view switcher above one of two lists. The store's viewType picks
 * the list and the switcher changes it, so a press in the header replaces what is beneath. The
 * header is passed into the lists as their own, not placed above them.
 */
import { useW3WStore, type W3WNft } from 'modules/web3-wallet/core/public';
import { SearchFieldButton } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box } from 'packages/tessel-ui';
import { W3WNFTList } from '../grid/W3WNFTList';
import { NFTViewSwitcher } from './NFTViewSwitcher';
import { W3WNFTCollectionList } from './W3WNFTCollectionList';

/**
 * At module level its identity stays the same, which lets the memoised rows of W3WNFTList skip
 * redraws. It passes no isShown, unlike the collection's screen.
 */
const open = ({ token_id, collection }: W3WNft) =>
  void navigationService.navigate('W3WNFTDetailScreen', { collectionId: collection.id, tokenId: token_id });

/** The wallet's NFTs, on the home's second tab: all of them, or by collection. */
export function W3WNFTHomeList() {
  const { t } = useTranslation();
  const isByCollection = useW3WStore(({ NFT }) => NFT.viewType === 'group');
  const head = (
    <Box flexDirection="row" alignItems="center" gap="s" px="m" pt="m" pb="xs">
      <SearchFieldButton
        placeholder={t('wallet.web3.nft.search_placeholder')}
        onPress={() => void navigationService.navigate('W3WNFTSearchScreen')}
      />
      <NFTViewSwitcher />
    </Box>
  );
  return isByCollection ? (
    <W3WNFTCollectionList ListHeaderComponent={head} />
  ) : (
    <W3WNFTList onItemPress={open} ListHeaderComponent={head} />
  );
}
