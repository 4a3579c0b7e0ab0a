import type { FetchConfig } from 'packages/network';

/** A currency that the exchange knows, the rupiah among them. */
export type SupportedCurrency = {
  /** Its code, "BTC": what everything else is joined by. */
  currencyGroup: string;
  currency_id: number;
  name: string;
  /** Stands before amounts, "Rp". */
  currencySymbol: string;
  /** Address of an SVG drawing. */
  logo?: string;
  color: string;
  decimal_point: number;
  is_upcoming: boolean;
  /** When trading of an upcoming currency opens. */
  listingDate?: string;
  wallets?: WalletChild[];
};

/** A currency on one network. */
export type WalletChild = {
  /** What token settings, deposit addresses, limits and contacts are found by. */
  tokenSymbol: string;
  /** One of the names in `networks.ts`. */
  blockchain: string;
  /** As customers read it; a network without one is not offered. */
  blockchainName?: string;
  /** The standard of the token, "ERC-20". */
  tokenType?: string;
  logo?: string;
  decimal_point: number;
  currencyGroup: string;
  currency_id: number;
  listingDate?: string;
};

/** What the exchange has opened for a token. */
export type TokenSettings = {
  /** A `tokenSymbol` or a `currencyGroup`. */
  token: string;
  isMarketVisible: boolean;
  isTradingEnabled: boolean;
  isLimitOrderEnabled: boolean;
  isSendBlockchainVisible: boolean;
  isSendBlockchainEnabled: boolean;
  isSendInternalEnabled: boolean;
  isReceiveBlockchainVisible: boolean;
  isReceiveBlockchainEnabled: boolean;
  /** Decimal texts; empty where there is no minimum. */
  minReceiveAmount?: string;
  minSendAmount?: string;
};

export type Catalogue = { payload: SupportedCurrency[] };

/** Answers 304 without a body while the catalogue is still the one with that tag. */
export const getSupportedCurrencies = (isAllowUpcoming: boolean, tag: string): FetchConfig<Catalogue> => ({
  url: '/v2/wallet/supportedCurrencies',
  params: { is_allow_upcoming: isAllowUpcoming },
  headers: { 'If-None-Match': tag },
  validateStatus: (status) => status === 200 || status === 304,
});

export const getTokenSettings = (params: object): FetchConfig<{ payload: { results: TokenSettings[] } }> => ({
  url: '/v2/dovra-settings/tokens',
  params: { is_allow_upcoming: true, limit: 300, ...params },
  showSnackbarOnError: false,
});
