/*
 * Shows one collection under two tabs, its NFTs and its facts. The route gives the id and isShown;
 * the detail query feeds the header and the second tab, while the first tab's list loads by id on
 * its own. A pressed NFT opens its own screen with the same isShown passed on.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useQueryNFTCollectionDetail, type W3WNft } from 'modules/web3-wallet/core/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { Section } from 'packages/components/states/Section';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { useCallback, useState } from 'react';
import { W3WNFTList } from '../grid/W3WNFTList';
import { NotOwned } from '../NotOwned';
import { NFTCollectionDetail } from './NFTCollectionDetail';
import { NFTCollectionHeader } from './NFTCollectionHeader';

/**
 * renderScene matches on these keys, and a key other than 'first' gives the facts.
 */
const tabs = [
  { key: 'first', title: 'web3.nft.collection.tab' },
  { key: 'second', title: 'web3.nft.detail.tab' },
];

/** What the wallet holds of one collection, and what that collection is. */
export default function W3WNFTCollectionScreen() {
  const { id, isShown } = useCommonProps<'W3WNFTCollectionScreen'>().route.params;
  const { isRefresh, refetchAll } = useGroupQuery();
  const [index, setIndex] = useState(0);
  const detail = useQueryNFTCollectionDetail({ id, isShown });
  // Undefined while there is no data, null when the query has answered without a collection. Only
  // null leads to NotOwned, so a load under way isn't taken for a missing collection.
  const collection = detail.data?.collection;
  // Keeps its identity while isShown stays the same, so the memoised rows of W3WNFTList can skip a
  // redraw.
  const openNFT = useCallback(
    ({ token_id, collection: { id: collectionId } }: W3WNft) =>
      void navigationService.navigate('W3WNFTDetailScreen', { collectionId, tokenId: token_id, isShown }),
    [isShown],
  );
  return (
    <ScreenContainer safeAreaBottom={false}>
      <TabsUnderHead
        head={<NFTCollectionHeader collection={collection} />}
        routes={tabs}
        currentIndex={index}
        onIndexChange={setIndex}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderScene={({ route }: { route: { key: string } }) => {
          // Comes before the check of the tab, so both tabs show it.
          if (collection === null) return <NotOwned />;
          if (route.key === 'first') return <W3WNFTList collectionId={id} onItemPress={openNFT} />;
          return (
            <Section of={detail} isWide>
              {() => collection && <NFTCollectionDetail collection={collection} />}
            </Section>
          );
        }}
      />
    </ScreenContainer>
  );
}
