import type { W3WScreenerToken, W3WToken } from 'modules/web3-wallet/core/public';
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Box } from 'packages/tessel-ui';
import { PriceShape, Waiting } from './chart/TokenDetailChart';
import { TokenHead } from './head/TokenHead';
import { OverviewShapes } from './overview/TokenDetailOverview';
import { BalanceRow, useReceive } from './TokenDetailBalance';
import { TokenDetailMarketData } from './TokenDetailMarketData';

type Props = {
  tokenId: string;
  /** What the list that led here knows. */
  token?: W3WToken | W3WScreenerToken;
};

/** The page while the exchange tells of the token: what is known already stands there, and can be used. */
export const TokenDetailPlaceholder = ({ tokenId, token }: Props) => (
  <DarkmodeSupportFade>
    <TokenHead token={token} shape={<PlaceholderLine width={60} height={20} noMargin />}>
      <PriceShape />
      <Box height={20} />
    </TokenHead>
    <Box height={256} mt="m" justifyContent="center">
      <Waiting />
    </Box>
    <TokenDetailMarketData isLoading />
    <BalanceRow menu={[useReceive(tokenId)]}>
      <PlaceholderLine width={50} height={24} noMargin />
      <Box height={16} />
    </BalanceRow>
    <OverviewShapes />
  </DarkmodeSupportFade>
);
