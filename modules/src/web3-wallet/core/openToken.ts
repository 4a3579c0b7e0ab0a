import { navigationService } from 'packages/navigation';
import type { W3WFunnelSource } from './constants';
import type { W3WScreenerToken, W3WToken } from './records';

/** A token's page. Its address holds the ids, by which a reload finds the token again. */
export const openToken = (token: W3WToken | W3WScreenerToken, funnelSource?: W3WFunnelSource) =>
  navigationService.navigate('W3WTokenDetailScreen', {
    blockchainId: token.blockchain.id,
    tokenId: token.id,
    token,
    funnelSource,
  });
