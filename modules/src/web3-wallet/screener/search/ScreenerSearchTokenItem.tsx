/*
 * Draws a search hit by giving ScreenerTokenItem its own title and description: the symbol with a
 * shortened contract address, and the market cap beside the daily volume. Price, change, logo and
 * press stay with that card.
 */
import type { W3WScreenerToken } from 'modules/web3-wallet/core/public';
import { Box, Text } from 'packages/tessel-ui';
import { truncateAddress } from 'packages/utils';
import { memo } from 'react';
import { inDollars, ScreenerTokenItem } from '../list/ScreenerTokenItem';

type Props = { item: W3WScreenerToken; index: number; onPress: (token: W3WScreenerToken) => void };

/** A token that was found. Anybody can take the name of another: its address tells them apart. */
export const ScreenerSearchTokenItem = memo(function ScreenerSearchTokenItem(props: Props) {
  // The title and description are new elements on every render, so the memo of ScreenerTokenItem
  // can't skip a row here. This component's own memo does, as long as item, index and onPress stay
  // the same, so callers should pass an onPress that keeps its identity.
  const { symbol, contract_address, market_cap, daily_volume } = props.item;
  return (
    <ScreenerTokenItem
      {...props}
      title={
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="xs" maxWidth="100%">
          <Text
            variant="label14"
            fontFamily="Inter-SemiBold"
            numberOfLines={1}
            flexShrink={1}
            testID={`lbl-token-ticker-${props.index}`}
          >
            {symbol}
          </Text>
          {contract_address ? (
            <Text variant="label12" fontFamily="IBMPlexMono-Regular" color="inkTertiary">
              {truncateAddress(contract_address)}
            </Text>
          ) : null}
        </Box>
      }
      description={
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="xs" mt={2}>
          <Figure text={`MCap ${inDollars(market_cap)}`} />
          <Box width={1} height={10} bg="outline" />
          <Figure text={`Vol ${inDollars(daily_volume)}`} />
        </Box>
      }
    />
  );
});

const Figure = ({ text }: { text: string }) => (
  <Text variant="label12" color="inkTertiary">
    {text}
  </Text>
);
