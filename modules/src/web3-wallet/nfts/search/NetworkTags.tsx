/*
 * Draws a sideways scrolling row of tags that act as radio buttons, the one for all networks first
 * and then those that the query brings. The choice itself lives with the parent: a press hands a
 * name up through `setNetwork`, and the tag changes its look when that name comes back as
 * `network`.
 */
import { K_ALL_NETWORK_ITEM, useQueryBlockchains } from 'modules/web3-wallet/core/public';
import { NetworkName } from 'modules/web3-wallet/parts/public';
import { TouchableOpacity } from 'packages/tessel-ui';
import { memo } from 'react';
import { ScrollView } from 'react-native';

type Props = {
  /**
   * Goes to the query, which then asks for the networks of NFTs.
   */
  isNFT?: boolean;
  /** The name of the chosen one; an empty one means all. */
  network: string;
  /**
   * Should stay the same function between renders, as a state setter does, or `memo` spares no
   * redraw.
   */
  setNetwork: (name: string) => void;
};

/** A choice of one network, or all. */
export const NetworkTags = memo(function NetworkTags({ isNFT = false, network, setNetwork }: Props) {
  // Until there is data the list is empty, so the tag for all stands alone.
  const { data = [] } = useQueryBlockchains({ isNFTBlockchains: isNFT });
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      // The list below it would take its room.
      style={{ flexGrow: 0, flexShrink: 0 }}
      contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 8, columnGap: 8 }}
    >
      {[K_ALL_NETWORK_ITEM, ...data].map((each) => {
        // The name ties a tag to the choice; the id serves only as key and test ID.
        const isChosen = each.name === network;
        return (
          <TouchableOpacity
            key={each.id}
            borderWidth={1}
            borderRadius="full"
            borderColor={isChosen ? 'productPrimary' : 'outline'}
            bg={isChosen ? 'subduedProduct' : 'canvasPrimary'}
            px="s"
            minHeight={36}
            justifyContent="center"
            onPress={() => setNetwork(each.name)}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            testID={`web3_nft_blockchain_${each.id}`}
          >
            <NetworkName network={each} size={20} />
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
});
