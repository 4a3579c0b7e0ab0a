import type { W3WNft } from 'modules/web3-wallet/core/public';

export type Search = {
  /** Part of the name of an NFT, or of its collection. */
  keyword?: string;
  /** The name of a network; an empty one means all. */
  blockchain?: string;
};

export function matches({ keyword = '', blockchain }: Search) {
  const wanted = keyword.trim().toLowerCase();
  return ({ name, collection }: W3WNft) =>
    [name, collection.name].some((text = '') => text.toLowerCase().includes(wanted)) &&
    (!blockchain || collection.blockchain.name === blockchain);
}
