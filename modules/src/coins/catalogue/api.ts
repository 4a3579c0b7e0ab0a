import { request } from 'packages/network';
import { amount, type Formed, flag, maybe, number, text } from 'packages/network/form';

/** A currency on one network. */
const walletChild = {
  /** What token settings, deposit addresses, limits and contacts are found by. */
  tokenSymbol: text,
  /** One of the names in `networks.ts`. */
  blockchain: text,
  /** As customers read it; a network without one is not offered. */
  blockchainName: maybe(text),
  /** The standard of the token, "ERC-20". */
  tokenType: maybe(text),
  logo: maybe(text),
  decimal_point: number,
  currencyGroup: text,
  currency_id: number,
  listingDate: maybe(text),
};
export type WalletChild = Formed<typeof walletChild>;

/** A currency that the exchange knows, the rupiah among them. */
const currency = {
  /** Its code, "BTC": what everything else is joined by. */
  currencyGroup: text,
  currency_id: number,
  name: text,
  /** Stands before amounts, "Rp". */
  currencySymbol: text,
  /** Address of an SVG drawing. */
  logo: maybe(text),
  color: maybe(text),
  decimal_point: number,
  is_upcoming: flag,
  /** When trading of an upcoming currency opens. */
  listingDate: maybe(text),
  wallets: maybe([walletChild]),
};
export type SupportedCurrency = Formed<typeof currency>;

/** What the exchange has opened for a token. */
const tokenSettings = {
  /** A `tokenSymbol` or a `currencyGroup`. */
  token: text,
  isMarketVisible: flag,
  isTradingEnabled: flag,
  isLimitOrderEnabled: flag,
  isSendBlockchainVisible: flag,
  isSendBlockchainEnabled: flag,
  isSendInternalEnabled: flag,
  isReceiveBlockchainVisible: flag,
  isReceiveBlockchainEnabled: flag,
  minReceiveAmount: maybe(amount),
  minSendAmount: maybe(amount),
};
export type TokenSettings = Formed<typeof tokenSettings>;

export const catalogue = { payload: [currency] };
export type Catalogue = Formed<typeof catalogue>;

/** Answers 304 without a body while the catalogue is still the one with that tag. */
export const getSupportedCurrencies = (tag: string) =>
  request({
    url: '/v2/wallet/supportedCurrencies',
    params: { is_allow_upcoming: true },
    headers: { 'If-None-Match': tag },
    validateStatus: (status) => status === 200 || status === 304,
    answer: catalogue,
  });

export const getTokenSettings = (params: object) =>
  request({
    url: '/v2/dovra-settings/tokens',
    params: { is_allow_upcoming: true, limit: 300, ...params },
    showSnackbarOnError: false,
    answer: { payload: { results: [tokenSettings] } },
  });
