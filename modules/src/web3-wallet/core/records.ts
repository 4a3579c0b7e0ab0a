/** A chain that the web3 wallet knows; an empty `id` stands for all of them. */
export type W3WBlockchain = {
  id: string;
  name: string;
  chain_type: string;
  image_url: string;
  blockchain_explorer_url?: string;
  native_token?: { id: number | string; symbol: string; name: string };
};

export type W3WToken = {
  id: number | string;
  name: string;
  symbol: string;
  image_url: string;
  /** A chain's own coin has none. */
  contract_address?: string;
  is_native_token?: boolean;
  native_token?: { id: number | string; symbol: string };
  /** Decimal text, as is the price in rupiah. */
  balance?: string;
  price?: string;
  decimal?: number;
  blockchain: W3WBlockchain;
};

export type W3WNft = {
  token_id: string;
  name?: string;
  amount: string;
  description?: string;
  medias?: { media_type: string; val: string; mime_type: string }[];
  media_status?: string;
  collection: { id: string; name: string; contract_address: string; blockchain: W3WBlockchain };
};
