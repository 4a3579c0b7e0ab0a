import { amount, type Formed, flag, maybe, number, text } from 'packages/network/form';

/** A chain that the web3 wallet knows; an empty `id` stands for all of them. */
export const blockchain = {
  id: text,
  name: text,
  chain_type: text,
  image_url: maybe(text),
  blockchain_explorer_url: maybe(text),
  /** The address of a contract follows it. */
  token_explorer_url: maybe(text),
  is_supports_nft: flag,
  /** The chain's own coin, in which its fees are paid. */
  native_token: maybe({ id: text, symbol: text, name: maybe(text) }),
};
export type W3WBlockchain = Formed<typeof blockchain>;

/** Anybody can make a token: its name, symbol and picture are a stranger's. */
export const token = {
  id: text,
  name: maybe(text),
  symbol: text,
  image_url: maybe(text),
  /** A chain's own coin has none. */
  contract_address: maybe(text),
  is_native_token: flag,
  /** How finely it can be divided. */
  decimal: maybe(number),
  balance: maybe(amount),
  /** In rupiah; absent for what nobody trades. */
  price: maybe(amount),
  /** "PINNED" stands in every wallet. */
  state: maybe(text),
  is_shown: flag,
  blockchain,
};
export type W3WToken = Formed<typeof token>;

export type W3WNft = {
  token_id: string;
  name?: string;
  amount: string;
  description?: string;
  medias?: { media_type: string; val: string; mime_type: string }[];
  media_status?: string;
  collection: { id: string; name: string; contract_address: string; blockchain: W3WBlockchain };
};
