/*
 * Lays out market tokens as a scrolling list, each row a token card with room for a quick swap
 * button beside it. A press on the card opens the token, a press on the button opens the swap, and
 * both name the trending list as their source. The callers bring the data, the header and what
 * stands in for an empty list.
 */
import { openToken, W3WFunnelSource, type W3WScreenerToken } from 'modules/web3-wallet/core/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Box } from 'packages/tessel-ui';
import type { ReactElement } from 'react';
import { QuickSwapButton } from './QuickSwapButton';
import { ScreenerTokenItem } from './ScreenerTokenItem';

const keyOf = ({ id }: W3WScreenerToken) => id;
const open = (token: W3WScreenerToken) => void openToken(token, W3WFunnelSource.MarketScreenerTrending);

function renderRow({ item, index }: { item: W3WScreenerToken; index: number }) {
  // A network without a native_token gives undefined here, which equals no id, so its tokens keep
  // the button.
  const isNative = item.blockchain.native_token?.id === item.id;
  return (
    <Box flexDirection="row" alignItems="center" pr="xxxs">
      <Box flex={1}>
        <ScreenerTokenItem item={item} index={index} onPress={open} />
      </Box>
      {/* A network's own coin is what the others are swapped for. */}
      <Box width={36} ml={-12}>
        {!isNative && <QuickSwapButton token={item} index={index} />}
      </Box>
    </Box>
  );
}

type Props = {
  data: W3WScreenerToken[] | undefined;
  ListHeaderComponent?: ReactElement;
  ListEmptyComponent: ReactElement;
};

/** Tokens of the market below each other. */
export const ScreenerTokenList = (props: Props) => (
  <StyledFlatList keyExtractor={keyOf} renderItem={renderRow} {...props} />
);
