/*
 * Lays out a token's logo, a label above its symbol, and at the right whatever the caller passes
 * as children.
 */
import { W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  label: string;
  /**
   * May be missing while the coin is loading and its network names no native token; a dash then
   * stands in for it.
   */
  symbol?: string;
  imageUrl?: string;
  networkImageUrl?: string;
  testID: string;
  /** At the right end. */
  children: ReactNode;
};

/** One side of a swap. */
export const TokenRow = ({ label, symbol = '-', imageUrl, networkImageUrl, testID, children }: Props) => (
  <Box flexDirection="row" alignItems="center" gap="s" minHeight={40}>
    <W3WTokenLogo tokenImageUrl={imageUrl} networkImageUrl={networkImageUrl} />
    <Box flex={1} ml="xxs">
      <Text variant="label12" color="inkTertiary">
        {label}
      </Text>
      <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={1} testID={testID}>
        {symbol}
      </Text>
    </Box>
    {children}
  </Box>
);
