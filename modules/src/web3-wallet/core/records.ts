import { amount, type Formed, flag, ifTold, maybe, number, or, text } from 'packages/network/form';

export const wallet = { id: text, name: maybe(text), addresses: [{ chain_type: text, address: text }] };
export type W3WWallet = Formed<typeof wallet>;

/** A chain that the web3 wallet knows; an empty `id` stands for all of them. */
export const blockchain = {
  id: text,
  /** The number by which dapps call it. */
  chain_id: maybe(text),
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
  /** Its chain's own coin, in which fees are paid. */
  native_token: maybe({ id: text, symbol: text }),
  /** How finely it can be divided. */
  decimal: maybe(number),
  balance: maybe(amount),
  /** In rupiah; absent for what nobody trades. */
  price: maybe(amount),
  /** "PINNED" stands in every wallet. */
  state: maybe(text),
  is_shown: flag,
  /** In which the exchange counts what it is worth: "IDR". */
  currency: maybe(text),
  /** What the exchange calls the same coin on the same network; empty where it has none. */
  cfp_asset_name: maybe(text),
  blockchain,
};
export type W3WToken = Formed<typeof token>;

const collection = {
  id: text,
  name: maybe(text),
  /** "VERIFIED" for those that the exchange has looked at. */
  state: maybe(text),
  contract_address: maybe(text),
  /** Its standard: "ERC-1155". */
  contract_type: maybe(text),
  blockchain,
};

/** A collection of which the wallet holds something. All its texts are a stranger's. */
export const nftCollection = {
  ...collection,
  description: maybe(text),
  /** The customer hasn't hidden it. */
  is_shown: flag,
  /** How many NFTs of it the wallet holds. */
  nft_count: maybe(number),
  /** Its picture: media type and address. */
  media: maybe({ type: maybe(text), value: maybe(text) }),
};
export type W3WNftCollection = Formed<typeof nftCollection>;

/** An NFT that the wallet holds, with what is known of its collection. */
export const nft = {
  /** The exchange's own, by which it is sent; a `token_id` exists in many collections. */
  id: text,
  token_id: text,
  name: maybe(text),
  /** How many of it the wallet holds. */
  amount: or(amount, '1'),
  description: maybe(text),
  /** Undefined where it has no such list, which is not the same as an empty one. */
  attributes: ifTold([{ trait_type: maybe(text), value: maybe(text), display_type: maybe(text) }]),
  medias: maybe([{ media_type: maybe(text), val: maybe(text), mime_type: maybe(text) }]),
  media_status: maybe(text),
  collection,
};
export type W3WNft = Formed<typeof nft>;

/** A token as the market of tokens knows it, whether the wallet holds some or not. */
export const screenerToken = {
  id: text,
  name: maybe(text),
  symbol: text,
  image_url: maybe(text),
  contract_address: maybe(text),
  /** In rupiah. */
  price: maybe(amount),
  /** Within a day, in percent; a fall is below zero. */
  changes_price_percentage: maybe(amount),
  /** In dollars. */
  market_cap: maybe(amount),
  daily_volume: maybe(amount),
  blockchain,
};
export type W3WScreenerToken = Formed<typeof screenerToken>;

/** Lists with numbered pages. */
export const pagination = { page: number, total_pages: number };

/** A short film about the web3 wallet, page by page. */
export const story = {
  id: text,
  /** By this number the device remembers how far the customer has seen it. */
  order: number,
  title: text,
  icon: { id: maybe(text), name: maybe(text), url: text },
  contents: [{ url: text }],
};
export type W3WStory = Formed<typeof story>;

const moved = {
  symbol: text,
  price: maybe(amount),
  image_url: maybe(text),
  blockchain: { name: text, image_url: maybe(text) },
};

/**
 * Something that happened on a chain, or is under way there. Which of its lists has an entry depends on its type. How much it
 * was may not be known before it is over.
 */
export const historyItem = {
  transaction: {
    id: text,
    transaction_type: text,
    transaction_status: text,
    created_at: text,
    blockchain: maybe({ image_url: maybe(text), chain_type: maybe(text) }),
  },
  tokens: maybe([{ amount: maybe(amount), from: maybe(text), to: maybe(text), token: moved }]),
  nfts: maybe([
    {
      amount: maybe(amount),
      to: maybe(text),
      nft: { name: nft.name, medias: nft.medias, media_status: nft.media_status },
    },
  ]),
  swaps: maybe([
    { in_token: moved, out_token: moved, in_token_amount: maybe(amount), out_token_amount: maybe(amount) },
  ]),
  approves: maybe([{ token_amount: maybe(amount), token: moved }]),
  contracts: maybe([{ dapp: maybe({ name: maybe(text), logo: maybe(text) }) }]),
};
export type W3WHistoryItem = Formed<typeof historyItem>;
