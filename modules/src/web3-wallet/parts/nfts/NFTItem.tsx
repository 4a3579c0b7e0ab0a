/*
 * Draws one NFT as a square picture with its network's logo on the corner, and below it the name,
 * the amount if there is more than one, and the collection. The whole tile is one button that
 * gives the item back to onPress.
 */
import type { W3WNft } from 'modules/web3-wallet/core/public';
import { getNFTName } from 'modules/web3-wallet/core/public';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { W3WNetworkLogo } from '../W3WTokenLogo';
import { NFTMediaImage } from './NFTMediaImage';

/** NFTs come so many to a page. */
const PAGE = 10;

type Props = { item: W3WNft; index: number; onPress: (nft: W3WNft) => void };

/** One NFT of a grid. It fills its half of a row, however wide that is. */
export const NFTItem = memo(function NFTItem({ item, index, onPress }: Props) {
  // A name that is left out becomes an empty string, so the slice for the test ID has something to
  // work on.
  const { name = '', token_id, amount, medias, media_status, collection } = item;
  // Pages count from 1 while the index counts from 0: indexes 0 to 9 are on page 1, and index 10
  // begins page 2.
  const page = Math.floor(index / PAGE) + 1;
  // For index 12, the name "Punk" and a blockchain with the id 1 this is web3_nft_item_2_12_pun_1.
  // A name shorter than three letters goes in whole.
  const testID = `web3_nft_item_${page}_${index}_${name.slice(0, 3).toLowerCase()}_${collection.blockchain.id}`;
  return (
    <TouchableOpacity flex={1} minWidth={0} onPress={() => onPress(item)} testID={testID}>
      <Box width="100%" style={{ aspectRatio: 1 }}>
        <NFTMediaImage medias={medias} mediaStatus={media_status} resolution="low-to-high" width="100%" height="100%" />
        <Box position="absolute" right={4} bottom={4}>
          <W3WNetworkLogo imageUrl={collection.blockchain.image_url} />
        </Box>
      </Box>
      <Box flexDirection="row" alignItems="baseline" mt="xs">
        <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={1} flexShrink={1}>
          {getNFTName(name, token_id)}
        </Text>
        {bn(amount).gt(1) && <Text variant="label12" ml="xxxs">{`(${amount}x)`}</Text>}
      </Box>
      <Text variant="label12" color="inkTertiary" numberOfLines={1}>
        {collection.name}
      </Text>
    </TouchableOpacity>
  );
});
