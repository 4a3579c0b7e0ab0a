import { useFilterTokenList } from 'modules/web3-wallet/core/public';
import { combineQueries } from 'packages/network';

/** A token that the wallet shows or could show; null where there is none of that id. */
export const useFindTokenDetail = (tokenId: string) =>
  combineQueries(
    [useFilterTokenList({ useTokenSettingsData: true })],
    (tokens) => tokens.find(({ id }) => id === String(tokenId)) ?? null,
  );
