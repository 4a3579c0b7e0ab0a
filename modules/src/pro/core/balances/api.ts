import { amount, type Formed, mapOf, number, text } from 'packages/network/form';
import { fetchConfigBuilder, fetchConfigBuilderPerps, publicRequest } from '../fetchConfigBuilder';
import { marginRow } from '../logic/aggregatePerpsWalletBalances';

/** What the customer has of an asset in the Pro spot wallet. */
const asset = {
  balance: amount,
  available: amount,
  /** Held back by open orders. */
  order: amount,
  /** Worth in rupiah. */
  notional: { available: amount, total: amount },
};
export type ProAsset = Formed<typeof asset>;

/** The rules by which a pair trades. */
const symbol = {
  /** "BTC-IDR" */
  symbol: text,
  /** How many decimals an amount of its asset has. */
  size_decimals: number,
};
export type ProSymbol = Formed<typeof symbol>;

export const getAssets = () =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/private/get-account-information',
    params: {},
    answer: { assets: mapOf(asset) },
    isTrackErrorEnabled: true,
  });

export const getMargins = () =>
  fetchConfigBuilderPerps({
    method: 'post',
    url: '/v1/private/get-margins',
    params: {},
    answer: { margins: [marginRow] },
  });

export const getSymbolsReference = () =>
  publicRequest({
    method: 'get',
    url: '/v1/public/get-symbols-reference',
    answer: { symbols: [symbol] },
    showSnackbarOnError: false,
    isTrackErrorEnabled: true,
  });
